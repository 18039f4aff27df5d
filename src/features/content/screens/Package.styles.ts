import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Page = styled.View`
  flex: 1;
  background-color: ${colors.neutral[1]};
`;

export const SearchBarWrapper = styled.View`
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Cards = styled.View`
  gap: ${spacing[4]};
  padding: 0 ${spacing[4]} ${spacing[4]};
`;

export const SubTabs = styled.View`
  padding-left: ${spacing[4]};
`;
