import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Wrap = styled.TouchableHighlight.attrs({ activeOpacity: 1, underlayColor: '#DCF1FA' })`
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

export const Row = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[3]} ${spacing[4]};
`;

export const StyledIcon = styled(Icon).attrs({ type: 'line', size: 24, color: colors.neutral[6], gapWidth: 12 })``;

export const ItemContent = styled.View`
  flex: 1;
`;

export const ItemSub = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;
