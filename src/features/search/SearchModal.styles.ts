import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';

import { isIOS } from '@/core/config';
import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Layer = styled.View<{ $width: number; $height: number }>`
  position: absolute;
  top: 0;
  left: 0;
  z-index: 1000;
  width: ${({ $width }) => $width}px;
  height: ${({ $height }) => $height}px;
  overflow: hidden;
`;

export const Backdrop = styled.Pressable`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
`;

const bottomEdge = isIOS
  ? `
      shadow-color: ${colors.neutral[9]};
      shadow-offset: 0px 3px;
      shadow-radius: 4px;
      shadow-opacity: 0.16;
    `
  : `
      border-bottom-width: 1px;
      border-bottom-color: ${colors.neutral[4]};
    `;

export const Sheet = styled(Animated.View)<{ $topInset: number; $isFromProperty: boolean }>`
  position: absolute;
  top: ${({ $isFromProperty }) => ($isFromProperty ? -56 : 0)}px;
  right: 0;
  left: 0;
  border-top-width: ${({ $topInset, $isFromProperty }) => ($isFromProperty ? 0 : $topInset)}px;
  border-top-color: ${colors.primary[5]};
  background-color: ${colors.neutral[0]};
  ${bottomEdge}
`;

export const HeaderRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: 56px;
`;

export const CloseButton = styled.TouchableOpacity`
  position: absolute;
  top: 4px;
  left: 4px;
  width: 48px;
  padding: ${spacing[3]};
`;

export const CloseIcon = styled(Icon).attrs({
  type: 'line',
  name: 'times',
  size: 24,
  color: colors.primary[5],
  gapWidth: 0,
})``;

export const HeaderTitle = styled.Text`
  font-size: 18px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

export const Content = styled.View`
  width: 100%;
  padding: ${spacing[2]} ${spacing[4]} ${spacing[4]};
`;

export const Field = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: colors.neutral[3] })`
  height: 48px;
  margin-bottom: ${spacing[2]};
  border: 1px solid ${colors.neutral[4]};
  border-radius: 4px;
`;

export const FieldRow = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  padding: 0 ${spacing[3]};
`;

export const FieldIcon = styled(Icon).attrs({ size: 24, color: colors.primary[5], gapWidth: 8 })``;

export const FieldText = styled.Text.attrs({ numberOfLines: 1 })`
  flex: 1;
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const SearchButton = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: '#1B91C1' })`
  align-items: center;
  justify-content: center;
  height: 48px;
  border-radius: 4px;
  background-color: ${colors.primary[5]};
`;

export const ButtonLabel = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[0]};
`;
