import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { SectionTitle } from './texts.styles';

// As high as the contact bar over the end of the page, and a little more.
const FOOTER_SPACE = '90px';

export const Placeholder = styled.View`
  height: ${FOOTER_SPACE};
`;

export const Section = styled.View`
  padding: ${spacing[4]} 0;
  background-color: ${colors.neutral[0]};
`;

export const Title = styled(SectionTitle)`
  margin: 0 ${spacing[4]} ${spacing[4]};
`;

export const AccordionWrapper = styled.View<{ $isLast: boolean }>`
  gap: ${spacing[2]};
  padding: ${spacing[4]} ${spacing[4]} ${({ $isLast }) => ($isLast ? FOOTER_SPACE : 0)};
`;
