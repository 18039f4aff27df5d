import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled(SafeAreaView).attrs({ edges: ['bottom', 'left', 'right'] })`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${colors.neutral[0]};
`;

export const Address = styled.Text`
  margin: ${spacing[4]} 0;
  font-size: 32px;
  line-height: 40px;
  font-weight: bold;
  text-align: center;
  color: ${colors.neutral[7]};
`;
