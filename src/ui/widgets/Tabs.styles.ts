import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

type Look = { $isSelected: boolean; $isBand: boolean };

export const StyledScrollView = styled.ScrollView.attrs({ horizontal: true, showsHorizontalScrollIndicator: false })<{
  $isBand: boolean;
}>`
  flex-grow: 0;
  ${({ $isBand }) => $isBand && `background-color: ${colors.primary[8]};`}
`;

const underline = ({ $isSelected }: Look) => `
  border-bottom-width: ${$isSelected ? '2px' : '1px'};
  border-bottom-color: ${$isSelected ? colors.primary[5] : colors.neutral[3]};
`;

const band = ({ $isSelected }: Look) => `background-color: ${colors.primary[$isSelected ? 5 : 8]};`;

export const TabBlock = styled.Pressable<Look>`
  padding: ${spacing[4]} ${spacing[4]} ${spacing[3]};
  ${(look) => (look.$isBand ? band(look) : underline(look))}
`;

const getColor = ({ $isSelected, $isBand }: Look) => {
  if ($isBand) return colors.neutral[0];
  return $isSelected ? colors.primary[5] : colors.neutral[8];
};

export const TabText = styled.Text<Look & { $isSmall: boolean }>`
  font-size: ${({ $isSmall }) => ($isSmall ? '14px' : '16px')};
  line-height: ${({ $isSmall }) => ($isSmall ? '20px' : '24px')};
  font-weight: 500;
  color: ${getColor};
`;
