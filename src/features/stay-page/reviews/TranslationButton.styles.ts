/*
 * Lays out the translation button's credit line: text, logo and text sit centred in one row, which
 * wraps when it gets too narrow.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Wrapper = styled.View``;

export const Credit = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: center;
  margin-top: 8px;
`;

export const CreditText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;

export const GoogleLogo = styled.Image`
  width: 33px;
  height: 12px;
  margin: 0 4px;
`;
