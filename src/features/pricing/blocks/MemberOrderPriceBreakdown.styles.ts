import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

/** Lines that bring their own space, above and below, between those that only have it above. */
export const GuestLines = styled.View`
  margin: ${spacing[4]} 0 -${spacing[4]};
`;

export const PackageLines = styled.View`
  margin-bottom: -${spacing[4]};
`;
