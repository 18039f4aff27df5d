import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';
import { SectionContent } from '@/ui/widgets/detailPage';

export const AddressText = styled(SectionContent)`
  color: ${colors.neutral[6]};
`;
