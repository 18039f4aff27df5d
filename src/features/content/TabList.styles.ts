import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

type Band = { $isBand: boolean };

export const Wrapper = styled.View<Band>`
  padding: ${({ $isBand }) => ($isBand ? 0 : spacing[4])} 0;
  background-color: ${({ $isBand }) => ($isBand ? colors.primary[8] : 'transparent')};
`;

export const TabPlace = styled.View<Band>`
  padding-right: ${({ $isBand }) => ($isBand ? 0 : spacing[2])};
`;

const getBackground = ({ $isActive, $isBand }: Band & { $isActive: boolean }) => {
  if ($isActive) return colors.primary[5];
  return $isBand ? 'transparent' : colors.neutral[0];
};

export const TabItem = styled.Pressable<Band & { $isActive: boolean }>`
  padding: ${({ $isBand }) => ($isBand ? `${spacing[3]} ${spacing[6]}` : `${spacing[1]} ${spacing[5]}`)};
  border-width: ${({ $isBand }) => ($isBand ? 0 : '1px')};
  border-color: ${colors.primary[5]};
  border-radius: ${({ $isBand }) => ($isBand ? 0 : '30px')};
  background-color: ${getBackground};
`;

export const TabItemText = styled.Text<{ $isLight: boolean }>`
  font-size: 16px;
  line-height: 24px;
  color: ${({ $isLight }) => ($isLight ? colors.neutral[0] : colors.primary[5])};
`;

export const NextButton = styled.Pressable<Band>`
  position: absolute;
  top: ${({ $isBand }) => ($isBand ? 0 : spacing[2])};
  right: ${({ $isBand }) => ($isBand ? 0 : spacing[2])};
  align-items: center;
  justify-content: center;
  width: 48px;
  height: 48px;
  border-radius: ${({ $isBand }) => ($isBand ? 0 : '24px')};
  background-color: ${({ $isBand }) => ($isBand ? colors.primary[8] : colors.neutral[0])};
  ${({ $isBand }) => !$isBand && 'box-shadow: 0 2px 6px rgba(0, 0, 0, 0.24);'}
`;
