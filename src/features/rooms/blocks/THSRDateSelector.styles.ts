import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View<{ $bottomInset: number }>`
  flex-direction: row;
  gap: ${spacing[2]};
  padding: ${spacing[2]} ${spacing[4]};
  padding-bottom: ${({ $bottomInset }) => $bottomInset + 8}px;
  background-color: ${colors.neutral[0]};
  box-shadow: 0 -2px 8px rgba(0, 0, 0, 0.12);
`;

export const DateButton = styled.Pressable`
  flex: 1;
  justify-content: center;
  min-height: 48px;
  padding: ${spacing[1]} ${spacing[2]};
  border-radius: 4px;
  background-color: ${colors.neutral[2]};
`;

export const DateButtonContent = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-evenly;
`;

export const TextBlock = styled.View`
  align-items: center;
`;

export const PrimaryText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 700;
  color: ${colors.primary[5]};
`;

// On the narrowest phones Japanese labels of the usual size reach the button.
export const SecondaryText = styled.Text<{ $isNarrow?: boolean }>`
  font-size: ${({ $isNarrow }) => ($isNarrow ? 10 : 12)}px;
  line-height: 16px;
  color: ${colors.neutral[7]};
`;

export const PlaceholderText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const IconTextBlock = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const ArrowIcon = styled(Icon).attrs({
  type: 'solid',
  name: 'long-arrow-right',
  gapWidth: 0,
  color: colors.neutral[6],
})``;

export const MoonIcon = styled(Icon).attrs({ type: 'solid', name: 'moon', size: 12, color: colors.neutral[7] })`
  margin-left: ${spacing[1]};
`;

export const RatePlanButton = styled.Pressable`
  align-items: center;
  justify-content: center;
  min-height: 48px;
  padding: 0 ${spacing[4]};
  border-radius: 4px;
  background-color: ${colors.primary[5]};
`;

export const RatePlanText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[0]};
`;
