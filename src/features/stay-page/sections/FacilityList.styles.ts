import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';
import { Section } from '@/ui/widgets/detailPage';

export const FacilitySection = styled(Section)<{ $isFirst: boolean }>`
  margin-top: ${({ $isFirst }) => ($isFirst ? spacing[0] : spacing[4])};
`;
