import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Heading = styled.View`
  gap: ${spacing[1]};
  padding: ${spacing[4]} ${spacing[2]} ${spacing[2]};
`;

export const Title = styled.Text`
  font-size: 16px;
  font-weight: 700;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Subtitle = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Count = styled.Text`
  font-weight: 500;
  color: ${colors.primary[5]};
`;
