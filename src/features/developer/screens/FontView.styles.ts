import styled from 'styled-components/native';

export const List = styled.ScrollView`
  flex: 1;
  background-color: #ffffff;
`;

export const Lines = styled.View<{ $bottomSpace: number }>`
  padding: 8px 16px ${({ $bottomSpace }) => $bottomSpace}px;
`;

export const Line = styled.Text<{ $weight: string }>`
  font-size: 20px;
  font-weight: ${({ $weight }) => $weight};
`;
