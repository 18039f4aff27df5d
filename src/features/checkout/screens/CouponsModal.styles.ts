import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Container = styled.ScrollView.attrs({ keyboardShouldPersistTaps: 'handled' })`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Wrapper = styled.View`
  padding: ${spacing[4]};
`;

export const NotApplyCouponText = styled.Text`
  align-self: flex-end;
  padding: ${spacing[2]} 0;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.primary[5]};
`;
