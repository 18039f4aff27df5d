import styled from 'styled-components/native';

import { spacing } from '@/ui/tokens';
import { Block, Title } from '../deleteAccount/deleteAccount.styles';

export const StyledTitle = styled(Title)`
  margin-bottom: ${spacing[4]};
`;

export const FlexBlock = styled(Block)`
  flex-grow: 1;
`;
