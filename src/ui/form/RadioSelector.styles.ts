import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  padding: ${spacing[4]} 0;
`;

export const FieldBlock = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${spacing[4]};
`;

export const Label = styled.Text`
  flex-shrink: 1;
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const IconWrapper = styled.View``;

export const Mark = styled(Icon).attrs<{ $isSelected: boolean }>(({ $isSelected }) => ({
  type: $isSelected ? 'solid' : 'line',
  name: $isSelected ? 'circle-dot' : 'circle',
  color: $isSelected ? '#1EADD6' : colors.neutral[5],
  size: 20,
  gapWidth: 0,
}))<{ $isSelected: boolean }>``;
