import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Section = styled.View<{ $isJoined: boolean }>`
  gap: ${spacing[2]};
  padding: ${spacing[4]};
  padding-bottom: ${({ $isJoined }) => ($isJoined ? 0 : spacing[4])};
  background-color: ${colors.neutral[0]};
`;

export const SectionTitle = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: bold;
  color: ${colors.neutral[8]};
`;

export const Description = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
