import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Title = styled.Text`
  margin-bottom: ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const FlexRow = styled.View`
  flex-direction: row;
  gap: ${spacing[2]};
`;

export const InputWrapper = styled.View`
  flex: 1;
`;

export const ApplyWrapper = styled.View`
  min-width: 90px;
`;

export const Divider = styled.View`
  height: 1px;
  margin: ${spacing[4]} 0;
  background-color: ${colors.neutral[3]};
`;
