/*
 * Sizes the cards of recently viewed products and the row that holds them.
 */
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/**
 * A plain object, because it is passed to the scroll view's `contentContainerStyle`.
 */
export const row = { gap: 16, paddingHorizontal: 16, paddingVertical: 12 };

export const picture = { width: 80, height: 80, borderRadius: 4 };

export const Item = styled.TouchableOpacity`
  flex-direction: row;
  gap: ${spacing[2]};
  width: 300px;
  padding: ${spacing[2]};
  border: 1px solid ${colors.neutral[4]};
  border-radius: 4px;
`;

/**
 * Takes the width that the picture leaves, so a long name wraps inside the card.
 */
export const Texts = styled.View`
  flex: 1;
  align-items: flex-start;
  gap: ${spacing[1]};
`;

export const Name = styled.Text.attrs({ numberOfLines: 2 })`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;
