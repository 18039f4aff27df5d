import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Screen = styled.View`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Scroller = styled.ScrollView`
  flex: 1;
`;

export const Days = styled.View`
  padding: 16px;
`;

/** Hides the days, but not the tabs above them. */
export const Cover = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  background-color: ${colors.neutral[0]};
`;

export const Area = styled.View`
  flex: 1;
`;
