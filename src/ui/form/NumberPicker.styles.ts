import styled from 'styled-components/native';

import { TextInput } from '@/platform/TextInput';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

export const Wrap = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const NumberPickerLabel = styled.View`
  flex: 1;
`;

export const LabelTitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const SubTitleWrap = styled.View`
  flex-direction: row;
`;

export const LabelSubtitle = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const NumberPickerGroup = styled.View`
  flex-direction: row;
  align-items: center;
`;

const lineColor = ({ $isDisabled }: { $isDisabled: boolean }) => colors.primary[$isDisabled ? 2 : 5];

export const PickerButton = styled.Pressable<{ $isDisabled: boolean; $isPressed: boolean }>`
  align-items: center;
  justify-content: center;
  width: 49px;
  height: 49px;
  border: 1px solid ${lineColor};
  border-radius: 3px;
  background-color: ${({ $isPressed }) => ($isPressed ? colors.primary[0] : 'transparent')};
`;

export const PickerButtonIcon = styled(Icon).attrs<{ $isDisabled: boolean }>((props) => ({
  type: 'line',
  size: 24,
  gapWidth: 0,
  color: lineColor(props),
}))<{ $isDisabled: boolean }>``;

export const PickerNumberWrap = styled.View`
  align-items: center;
  width: 54px;
`;

export const PickerNumberText = styled.Text`
  font-size: 14px;
  text-align: center;
  color: ${colors.neutral[8]};
`;

export const PickerNumber = styled(TextInput)<{ $isFocused: boolean }>`
  width: 49px;
  height: 49px;
  margin: -1px;
  padding: 0;
  border: 1px solid ${({ $isFocused }) => ($isFocused ? colors.primary[5] : colors.neutral[5])};
  border-radius: 3px;
  font-size: 14px;
  text-align: center;
  color: ${colors.neutral[8]};
`;
