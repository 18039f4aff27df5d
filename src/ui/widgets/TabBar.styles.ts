import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Scroller = styled.ScrollView.attrs<{ $isEven: boolean }>(({ $isEven }) => ({
  // Phones divide only a set width evenly.
  contentContainerStyle: $isEven ? { width: '100%' } : { flexGrow: 1 },
}))`
  flex: 0 0 auto;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const Cell = styled.Pressable<{ $isEven: boolean }>`
  flex: ${({ $isEven }) => ($isEven ? '1 1 0px' : '0 0 auto')};
  align-items: center;
`;

type Look = { $isSelected: boolean; $isPressed: boolean };

const getColor = ({ $isSelected, $isPressed }: Look, other: string) => {
  if ($isPressed) return colors.primary[7];
  return $isSelected ? colors.primary[5] : other;
};

export const LabelWrap = styled.View`
  position: relative;
  padding: 14px 16px 12px;
`;

export const Label = styled.Text<Look>`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${(look) => getColor(look, colors.neutral[7])};
`;

export const Underline = styled.View<Look>`
  align-self: stretch;
  height: 2px;
  background-color: ${(look) => getColor(look, colors.neutral[0])};
`;

/** Begins at the label's end, so that a long count doesn't hide the label. Phones count a "left: 100%" otherwise. */
export const badgePlace = { position: 'absolute', top: 4, right: 18, transform: [{ translateX: '100%' }] } as const;
