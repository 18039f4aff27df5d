import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View`
  padding: ${spacing[6]} 0;
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  margin: 0 ${spacing[4]} ${spacing[2]};
  font-size: 20px;
  line-height: 28px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const AccordionWrapper = styled.View`
  gap: ${spacing[2]};
  padding: ${spacing[4]} ${spacing[4]} 0;
`;
