import styled from 'styled-components/native';

export const HighlightText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 400;
  color: #262626;
`;

export const Run = styled.Text<{ $isHighlighted: boolean }>`
  font-weight: ${({ $isHighlighted }) => ($isHighlighted ? 700 : 400)};
`;
