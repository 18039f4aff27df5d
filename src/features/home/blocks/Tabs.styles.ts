import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const StyledScrollView = styled.ScrollView.attrs({ horizontal: true, showsHorizontalScrollIndicator: false })`
  flex-grow: 0;
`;

export const TabBlock = styled.Pressable<{ $isSelected: boolean }>`
  justify-content: center;
  height: 48px;
  padding: 0 ${spacing[4]};
  border-bottom-width: ${({ $isSelected }) => ($isSelected ? '2px' : '1px')};
  border-bottom-color: ${({ $isSelected }) => ($isSelected ? colors.primary[5] : colors.neutral[4])};
  /* The thicker rule takes nothing from the label's place. */
  padding-bottom: ${({ $isSelected }) => ($isSelected ? '0px' : '1px')};
`;

export const TabText = styled.Text<{ $isSelected: boolean; $isSmall: boolean }>`
  font-size: ${({ $isSmall }) => ($isSmall ? '14px' : '16px')};
  line-height: ${({ $isSmall }) => ($isSmall ? '20px' : '24px')};
  color: ${({ $isSelected }) => ($isSelected ? colors.primary[5] : colors.neutral[8])};
`;
