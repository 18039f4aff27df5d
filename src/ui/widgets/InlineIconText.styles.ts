import styled from 'styled-components/native';

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: flex-start;
`;

export const Text = styled.Text<{ $fontSize: number; $color: string }>`
  flex-shrink: 1;
  font-size: ${({ $fontSize }) => $fontSize}px;
  color: ${({ $color }) => $color};
`;
