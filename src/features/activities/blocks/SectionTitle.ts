import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

/** Heads a section of a product's page. */
export const SectionTitle = styled.Text`
  margin-bottom: 16px;
  font-size: 24px;
  line-height: 32px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;
