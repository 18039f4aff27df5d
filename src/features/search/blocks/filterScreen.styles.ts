import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Screen = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Page = styled.ScrollView`
  flex: 1;
`;

export const Divider = styled.View`
  height: 1px;
  margin: 0 ${spacing[4]};
  background-color: ${colors.neutral[3]};
`;

export const BottomBar = styled(SafeAreaView).attrs({ edges: ['bottom'] })`
  flex-direction: row;
  justify-content: flex-end;
  gap: ${spacing[2]};
  padding: ${spacing[4]};
  border-top-width: 1px;
  border-top-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;
