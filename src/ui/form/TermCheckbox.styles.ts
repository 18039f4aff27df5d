import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const TouchableWrap = styled.Pressable<{ $isIndented: boolean }>`
  width: 100%;
  padding: ${spacing[4]} ${spacing[4]} ${spacing[4]} ${({ $isIndented }) => ($isIndented ? spacing[11] : spacing[4])};
`;

export const Row = styled.View`
  flex-direction: row;
`;

export const BoxIcon = styled(Icon).attrs<{ $isTicked: boolean }>(({ $isTicked }) => ({
  type: $isTicked ? 'solid' : 'line',
  name: $isTicked ? 'check-square' : 'square',
  color: $isTicked ? '#1EA1D6' : '#bdbdbd',
  size: 20,
  gapWidth: 0,
}))<{ $isTicked: boolean }>`
  align-self: center;
`;

export const TitleElementWrap = styled.View`
  flex: 1;
  margin-top: -${spacing[1]};
`;

export const TitleWrap = styled.View`
  flex: 1;
`;

export const InputCheckboxText = styled.Text`
  margin-left: ${spacing[2]};
  font-size: 14px;
  font-weight: 400;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
