import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Strip = styled.ScrollView.attrs({
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  contentContainerStyle: { alignItems: 'center', paddingVertical: 8, paddingRight: 8 },
})`
  flex-grow: 0;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

type ChipLook = { $isSelected: boolean; $isPressed: boolean };

function getFill({ $isSelected, $isPressed }: ChipLook): string {
  if ($isSelected) return 'rgba(30, 159, 210, 0.16)';
  return $isPressed ? colors.neutral[3] : colors.neutral[2];
}

export const Chip = styled.Pressable<ChipLook>`
  margin-left: 8px;
  padding: 5px 12px;
  border: 1px solid ${({ $isSelected }) => ($isSelected ? 'rgba(30, 159, 210, 0.48)' : colors.neutral[5])};
  border-radius: 16px;
  background-color: ${getFill};
`;

export const ChipLabel = styled.Text<{ $isSelected: boolean }>`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${({ $isSelected }) => ($isSelected ? colors.primary[5] : colors.neutral[7])};
`;
