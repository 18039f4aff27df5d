import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { BodyText } from './blocks/texts.styles';

export const Section = styled.View<{ $isJoined: boolean }>`
  gap: ${spacing[2]};
  padding: ${spacing[4]};
  padding-bottom: ${({ $isJoined }) => ($isJoined ? 0 : spacing[4])};
  background-color: ${colors.neutral[0]};
`;

export const Description = styled(BodyText)<{ $isLarge: boolean }>`
  ${({ $isLarge }) => $isLarge && 'font-size: 16px; line-height: 24px;'}
`;
