import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Mask = styled.Pressable`
  flex: 1;
`;

type BoxPlace = { $isShow: boolean; $left: number; $top: number; $width: string };

export const ContentComponentWrapper = styled.View<BoxPlace>`
  position: absolute;
  left: ${({ $left }) => Math.round($left)}px;
  top: ${({ $top }) => Math.round($top)}px;
  z-index: 1001;
  width: ${({ $width }) => $width};
  padding: ${spacing[3]};
  border: 1px solid ${colors.neutral[5]};
  border-radius: 4px;
  background-color: ${colors.neutral[1]};
  opacity: ${({ $isShow }) => ($isShow ? 1 : 0)};
  elevation: 5;
  shadow-color: rgba(0, 0, 0, 0.16);
  shadow-offset: 0 2px;
  shadow-radius: 4px;
  shadow-opacity: 1;
`;

export const Text = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Title = styled(Text)`
  margin-bottom: ${spacing[2]};
  font-weight: 500;
`;

export const Content = styled(Text)`
  margin-bottom: ${spacing[2]};
`;

export const LinkText = styled(Text)<{ $isActive: boolean }>`
  font-weight: 500;
  text-decoration-line: underline;
  color: ${({ $isActive }) => ($isActive ? colors.primary[7] : colors.primary[5])};
`;

export const IconTriggerWrapper = styled.View<{ isFocus?: boolean }>`
  border: 2px solid ${({ isFocus }) => (isFocus ? 'rgba(30, 159, 210, 0.48)' : 'transparent')};
  border-radius: 4px;
`;

export const IconTrigger = styled(Icon).attrs({
  type: 'line',
  name: 'question-circle',
  size: 18,
  gapWidth: 0,
  color: colors.primary[5],
})``;

export const QuestionTarget = styled.View`
  align-items: center;
  justify-content: center;
  width: 20px;
  height: 20px;
`;

export const ModalWrapper = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  z-index: 1000;
  pointer-events: box-none;
`;
