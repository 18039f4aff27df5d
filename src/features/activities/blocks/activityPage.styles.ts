import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Section = styled.View<{ noMargin?: boolean }>`
  width: 100%;
  margin-bottom: ${({ noMargin }) => (noMargin ? '0px' : spacing[2])};
  background-color: ${colors.neutral[0]};
`;

export const DynamicSection = styled.View`
  width: 100%;
  margin-bottom: 8px;
  background-color: ${colors.neutral[0]};
`;

export const DynamicWrapper = styled.View`
  padding: ${spacing[4]};
`;

export const FooterSpace = styled.View`
  height: 32px;
`;
