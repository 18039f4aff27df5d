import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const picture = { width: '100%', height: 108, borderTopLeftRadius: 4, borderTopRightRadius: 4 } as const;

/** The lower space leaves room for the cards' shadows. */
export const row = { gap: 16, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 12 };

export const CardFrame = styled.TouchableOpacity<{ $isSquare: boolean }>`
  width: ${({ $isSquare }) => ($isSquare ? 144 : 192)}px;
  ${({ $isSquare }) => $isSquare && 'min-height: 144px;'}
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 2px 6px rgba(0, 0, 0, 0.16);
`;

export const CardTitle = styled.Text.attrs({ numberOfLines: 2 })`
  margin: ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;
