import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';
import { Text } from '../deleteAccount/deleteAccount.styles';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const RuleDot = styled(Text)`
  margin-right: 10px;
`;

export const RuleContent = styled(Text)`
  flex: 1;
`;
