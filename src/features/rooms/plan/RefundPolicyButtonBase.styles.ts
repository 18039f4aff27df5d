import styled from 'styled-components/native';

export const RefundText = styled.Text<{ $color: string; $isLink: boolean }>`
  flex-shrink: 1;
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  text-decoration: ${({ $isLink, $color }) => ($isLink ? `underline ${$color}` : 'none')};
  color: ${({ $color }) => $color};
`;
