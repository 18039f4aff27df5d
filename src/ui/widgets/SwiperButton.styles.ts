import styled from 'styled-components/native';

import { colors } from '@/ui/tokens';

export const Container = styled.Pressable`
  align-items: center;
  justify-content: center;
  border-radius: 16px;
`;

// Fills the chevron that is cut out of the black disc. It carries the shadow, which as a text shadow would
// darken that chevron.
export const BackgroundColor = styled.View<{ $isListCard: boolean }>`
  position: absolute;
  width: ${({ $isListCard }) => ($isListCard ? '20px' : '24px')};
  height: ${({ $isListCard }) => ($isListCard ? '20px' : '24px')};
  border-radius: 12px;
  background-color: ${colors.neutral[0]};
  box-shadow: 1px 1px 7px ${colors.neutral[9]};
`;
