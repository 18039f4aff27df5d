import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Fill = styled.View`
  flex: 1;
  align-items: center;
  overflow: hidden;
  background-color: ${colors.neutral[0]};
`;

/** Where the loaded page has its title. */
export const StayName = styled.Text`
  position: absolute;
  top: 358px;
  right: 16px;
  left: 16px;
  font-size: 24px;
  line-height: 28px;
  font-weight: 600;
  color: ${colors.neutral[8]};
`;
