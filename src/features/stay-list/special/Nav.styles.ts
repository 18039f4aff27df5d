import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Bar = styled.View`
  height: 48px;
  background-color: ${colors.primary[8]};
  box-shadow: 0 2px 6px rgba(0, 0, 0, 0.24);
`;

export const Tab = styled.Pressable.attrs({ role: 'tab' })<{ $isSelected: boolean }>`
  justify-content: center;
  height: 48px;
  padding: 0 ${spacing[4]};
  background-color: ${({ $isSelected }) => colors.primary[$isSelected ? 5 : 8]};
`;

export const TabText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;

export const NextButton = styled.TouchableHighlight.attrs({
  accessibilityRole: 'button',
  activeOpacity: 1,
  underlayColor: colors.primary[6],
})`
  position: absolute;
  top: 0;
  right: 0;
  align-items: center;
  justify-content: center;
  width: 48px;
  height: 48px;
  background-color: ${colors.primary[8]};
`;
