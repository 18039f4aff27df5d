import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const FlagContainer = styled.View`
  width: 24px;
  height: 16px;
  border: 0.5px solid ${colors.neutral[3]};
  overflow: hidden;
`;

export const flagImageStyle = { width: '100%', height: '100%' } as const;

export const FlagPlaceholder = styled.View`
  flex: 1;
  background-color: ${colors.neutral[4]};
`;
