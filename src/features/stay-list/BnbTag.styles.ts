/*
 * Holds the looks that BnbTag hands to the shared badge: plain style objects for its props, and a
 * styled text for its child.
 */
import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Name = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[0]};
`;

export const badge = {
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 4,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  choiceIcon: { width: 16, height: 16, marginRight: 4 },
  newText: { color: colors.neutral[0] },
} as const;
