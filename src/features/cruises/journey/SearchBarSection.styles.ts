import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const SearchBand = styled.View`
  padding: ${spacing[4]};
  background-color: ${colors.primary[9]};
`;
