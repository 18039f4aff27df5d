import styled from 'styled-components/native';

import { Label } from '@/features/search/blocks/filterBar.styles';
import { colors } from '@/ui/tokens';

export const Bar = styled.View`
  flex-direction: row;
  align-items: center;
  border-bottom-width: 1px;
  border-bottom-color: ${colors.neutral[3]};
  background-color: ${colors.neutral[0]};
`;

/** Long sorts take two lines. */
export const ButtonLabel = styled(Label)`
  flex-shrink: 1;
  text-align: center;
`;
