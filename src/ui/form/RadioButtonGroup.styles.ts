import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

/** Moves a group to the left, so that its marks line up with the fields around it. */
export const RadioButtonGroupWrapper = styled.View`
  margin-left: -${spacing[4]};
`;

export const FieldTitle = styled.Text`
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const ButtonWrap = styled.Pressable<{ $isPressed: boolean; $isIndented: boolean; $isTextFirst: boolean }>`
  flex-direction: ${({ $isTextFirst }) => ($isTextFirst ? 'row-reverse' : 'row')};
  align-items: center;
  justify-content: ${({ $isTextFirst }) => ($isTextFirst ? 'space-between' : 'flex-start')};
  padding: ${spacing[4]} 0 ${spacing[4]} ${({ $isIndented }) => ($isIndented ? spacing[11] : spacing[4])};
  background-color: ${({ $isPressed }) => ($isPressed ? colors.primary[0] : colors.neutral[0])};
`;

const Mark = styled(Icon).attrs({ size: 24, gapWidth: 0 })`
  width: 24px;
  height: 24px;
  line-height: 24px;
`;

export const CircleDotIcon = styled(Mark).attrs({ type: 'solid', name: 'circle-dot', color: '#1EA1D6' })``;

export const CircleIcon = styled(Mark).attrs({ type: 'line', name: 'circle', color: '#BDBDBD' })``;

export const DisabledRadio = styled.View`
  width: 20px;
  height: 20px;
  margin: 2px;
  border: 1px solid ${colors.neutral[5]};
  border-radius: 10px;
  background-color: ${colors.neutral[4]};
`;

export const TitleWrap = styled.View`
  flex: 1;
`;

export const Title = styled.Text<{ $isDisabled: boolean; $isFirst: boolean }>`
  margin-left: ${({ $isFirst }) => ($isFirst ? 0 : spacing[2])};
  margin-right: ${({ $isFirst }) => ($isFirst ? spacing[2] : 0)};
  font-size: 14px;
  line-height: 24px;
  color: ${({ $isDisabled }) => ($isDisabled ? colors.neutral[5] : colors.neutral[7])};
`;
