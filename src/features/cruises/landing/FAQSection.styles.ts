/*
 * Sets the spacing and background of the question block; the side margins sit on the title and the
 * answers, so the tabs between them can reach both edges.
 */
import styled from 'styled-components/native';
import { SectionTitle } from '@/features/content/blocks/texts.styles';
import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  padding: ${spacing[6]} 0;
  background-color: ${colors.neutral[0]};
`;

export const Title = styled(SectionTitle)`
  margin: 0 ${spacing[4]} ${spacing[2]};
`;

export const AccordionWrapper = styled.View`
  gap: ${spacing[2]};
  padding: ${spacing[4]} ${spacing[4]} 0;
`;
