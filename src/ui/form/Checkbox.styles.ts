import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

const SIZE = { icon: 24, filler: 20 };

type RowSpace = { $vertical: string; $horizontal: string; $isSquareRight: boolean };

/** Callers write lengths with and without a unit. */
function toLength(text: string) {
  if (text === '') return spacing[4];
  return Number.isNaN(Number(text)) ? text : `${text}px`;
}

export const CheckboxContainer = styled.TouchableHighlight.attrs({
  activeOpacity: 1,
  underlayColor: colors.primary[0],
})<RowSpace>`
  padding: ${({ $vertical }) => toLength($vertical)} ${({ $horizontal }) => toLength($horizontal)};
  ${({ $isSquareRight, $horizontal }) =>
    $isSquareRight ? `padding-left: 0; margin-left: ${toLength($horizontal)};` : ''}
`;

export const InputCheckboxWrap = styled.View<{ $isDisabled: boolean; $isSquareRight: boolean }>`
  flex-direction: ${({ $isSquareRight }) => ($isSquareRight ? 'row-reverse' : 'row')};
  align-items: center;
  opacity: ${({ $isDisabled }) => ($isDisabled ? 0.48 : 1)};
`;

export const Title = styled.View`
  flex: 1;
  margin-left: ${spacing[2]};
`;

export const InputCheckboxText = styled.Text`
  font-size: 14px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;

export const CheckboxButton = styled.View`
  align-items: center;
  justify-content: center;
  width: ${SIZE.icon}px;
  height: ${SIZE.icon}px;
`;

/** Makes an empty box white inside. */
export const CheckboxButtonBackground = styled.View`
  position: absolute;
  width: ${SIZE.filler}px;
  height: ${SIZE.filler}px;
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
  elevation: 1;
`;

const BoxIcon = styled(Icon).attrs<{ $isError?: boolean }>(({ $isError }) => ({
  size: SIZE.icon,
  gapWidth: 0,
  color: colors[$isError ? 'danger' : 'neutral'][5],
}))<{ $isError?: boolean }>`
  line-height: ${SIZE.icon}px;
  elevation: 1;
`;

const FilledIcon = styled(BoxIcon).attrs({ type: 'solid', color: colors.primary[5] })``;

export const SquareIcon = styled(BoxIcon).attrs({ type: 'line', name: 'square' })``;

export const SolidSquareIcon = styled(BoxIcon).attrs({ type: 'solid', name: 'square' })``;

export const CheckSquareIcon = styled(FilledIcon).attrs({ name: 'check-square' })``;

export const MinusSquareIcon = styled(FilledIcon).attrs({ name: 'minus-square' })``;
