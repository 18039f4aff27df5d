import styled from 'styled-components/native';

export const List = styled.ScrollView`
  flex: 1;
  background-color: #ffffff;
`;

export const Rows = styled.View`
  gap: 8px;
  padding: 16px 16px 0;
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: flex-end;
  gap: 8px;
`;
