/*
 * Styles the pressable house rules words inside the popover's note.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const HouseRuleLink = styled.Text`
  font-weight: 500;
  text-decoration-line: underline;
  color: ${colors.primary[5]};
`;
