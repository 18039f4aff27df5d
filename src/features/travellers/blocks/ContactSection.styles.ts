import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const ValidRow = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: ${spacing[2]};
`;

export const ValidIcon = styled(Icon).attrs({
  name: 'check-circle',
  size: 16,
  gapWidth: 4,
  color: colors.success[5],
})``;

export const ValidText = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.success[5]};
`;

export const Note = styled.Text`
  margin-top: ${spacing[2]};
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;
