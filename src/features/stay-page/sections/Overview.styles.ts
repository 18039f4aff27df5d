import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { Highlight } from './Highlight';

export const BnbName = styled.Text`
  font-size: 24px;
  line-height: 28px;
  font-weight: 600;
  color: ${colors.neutral[8]};
`;

export const HighlightFacilities = styled(Highlight)`
  margin-top: ${spacing[4]};
`;
