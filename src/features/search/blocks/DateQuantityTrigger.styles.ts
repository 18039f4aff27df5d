import styled, { css } from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

type Look = { $isLarge: boolean; $isDisabled: boolean };

const AT_TOP = css`
  padding-bottom: ${spacing[2]};
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
`;

export const Container = styled.View<{ $place: 'top' | 'bottom'; $bottomInset: number }>`
  flex-direction: row;
  gap: ${spacing[2]};
  padding: ${spacing[2]};
  background-color: ${colors.neutral[0]};
  ${({ $place, $bottomInset }) =>
    $place === 'top'
      ? AT_TOP
      : css`
          padding-bottom: ${$bottomInset + 8}px;
          box-shadow: 0 -2px 8px rgba(0, 0, 0, 0.12);
        `}
`;

const Panel = styled.Pressable<Look & { $isHeld: boolean }>`
  justify-content: center;
  min-height: ${({ $isLarge }) => ($isLarge ? 48 : 36)}px;
  padding: ${spacing[1]};
  border-radius: 4px;
  background-color: ${({ $isDisabled, $isHeld }) => colors.neutral[$isDisabled || $isHeld ? 4 : 2]};
`;

export const DateButton = styled(Panel)`
  flex: 1;
`;

export const QuantityButton = styled(Panel)`
  width: ${({ $isLarge }) => ($isLarge ? 112 : 156)}px;
`;

export const Content = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-evenly;
`;

export const TextBlock = styled.View<{ $isLarge: boolean; $isStretching?: boolean }>`
  flex-direction: ${({ $isLarge }) => ($isLarge ? 'column' : 'row')};
  align-items: center;
  justify-content: center;
  ${({ $isStretching }) => ($isStretching ? 'flex: 1 1 auto; min-width: 40px;' : '')}
`;

export const PrimaryText = styled.Text<Look>`
  font-size: 14px;
  line-height: 20px;
  font-weight: 700;
  color: ${({ $isDisabled }) => ($isDisabled ? colors.neutral[6] : colors.primary[5])};
`;

// On the narrowest phones Japanese labels of the usual size push the check-out under the guests.
export const SecondaryText = styled.Text<Partial<Look> & { $isNarrow?: boolean }>`
  margin-left: ${({ $isLarge }) => ($isLarge ? 0 : spacing[0.5])};
  font-size: ${({ $isNarrow }) => ($isNarrow ? 10 : 12)}px;
  line-height: 16px;
  color: ${colors.neutral[7]};
`;

export const PlaceholderText = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[5]};
`;

export const ArrowIcon = styled(Icon).attrs({
  type: 'solid',
  name: 'long-arrow-right',
  gapWidth: 0,
  color: colors.neutral[6],
})``;

export const MoonBlock = styled.View<{ $isNarrow: boolean }>`
  flex-direction: row;
  align-items: center;
  margin: 0 ${({ $isNarrow }) => ($isNarrow ? 0 : spacing[2])};
`;

export const MoonIcon = styled(Icon).attrs({
  type: 'solid',
  name: 'moon',
  size: 12,
  color: colors.neutral[7],
  gapWidth: 0,
})``;

export const Seperator = styled.View<Look>`
  width: 1px;
  height: ${({ $isLarge }) => ($isLarge ? 40 : 24)}px;
  background-color: ${colors.neutral[4]};
`;
