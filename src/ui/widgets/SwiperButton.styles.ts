import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

export const Container = styled.Pressable`
  align-items: center;
  justify-content: center;
  border-radius: 16px;
`;

/** Fills the chevron that is cut out of the black disc. */
export const BackgroundColor = styled.View<{ $isListCard: boolean }>`
  position: absolute;
  width: ${({ $isListCard }) => ($isListCard ? '20px' : '24px')};
  height: ${({ $isListCard }) => ($isListCard ? '20px' : '24px')};
  border-radius: 12px;
  background-color: ${colors.neutral[0]};
`;

export const StyledIcon = styled(Icon)`
  text-shadow: 1px 1px 7px #000000;
`;
