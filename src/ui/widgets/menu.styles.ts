import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

// What menus of rows are made of. Import it whole: import * as Menu from '…/menu.styles'.

export const Wrapper = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Section = styled.View`
  margin-top: ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const Label = styled.Text`
  padding: ${spacing[4]} ${spacing[4]} 0;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[6]};
`;

export const Divider = styled.View`
  height: 1px;
  margin-left: ${spacing[4]};
  background-color: ${colors.neutral[3]};
`;
