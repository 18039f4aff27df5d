import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const HighlightText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 400;
  color: ${colors.neutral[8]};
`;

export const Run = styled.Text<{ $isHighlighted: boolean }>`
  font-weight: ${({ $isHighlighted }) => ($isHighlighted ? 700 : 400)};
`;
