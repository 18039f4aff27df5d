import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';

export const Rows = styled.View`
  gap: ${spacing[4]};
`;

/** Above the rooms: what is still to be done in them. */
export const Notices = styled.View`
  gap: ${spacing[2]};
  margin-bottom: ${spacing[4]};
`;
