import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Page = styled.ScrollView`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;
