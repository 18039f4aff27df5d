import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Content = styled.Text.attrs({ lineBreakStrategyIOS: 'standard', textBreakStrategy: 'simple' })`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const ToggleWrap = styled.TouchableOpacity`
  align-self: flex-end;
`;

export const ToggleText = styled.Text`
  padding: 6px 0;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.primary[5]};
`;
