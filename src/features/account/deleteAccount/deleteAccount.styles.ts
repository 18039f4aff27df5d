import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

// What the three steps of leaving for good have in common.

export const FlexView = styled.View`
  flex: 1;
`;

export const Block = styled.View`
  margin-bottom: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const RadioButtonGroupWrapper = styled.View`
  margin-left: -${spacing[4]};
`;

export const MultilineInputFieldWrapper = styled.View`
  margin-top: 10px;
  margin-left: 48px;
`;

export const FlexKeyboardAvoidingView = styled(KeyboardAvoidingView).attrs({
  behavior: 'padding',
  automaticOffset: true,
})`
  flex: 1;
`;

export const PaddingScrollView = styled.ScrollView.attrs({ contentContainerStyle: { padding: 16 } })`
  flex: 1;
`;

export const Divider = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;

export const RuleRow = styled.View`
  flex-direction: row;
  margin-top: ${spacing[4]};
`;

export const BottomSpace = styled.View`
  height: 48px;
`;

export const Empty = styled.View<{ $isOVLogin?: boolean }>`
  height: ${({ $isOVLogin }) => ($isOVLogin ? 16 : 8)}px;
`;

export const Title = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Text = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
