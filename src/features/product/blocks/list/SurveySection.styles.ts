import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Box = styled.View`
  align-items: center;
  gap: ${spacing[2]};
  margin: 0 ${spacing[2]} ${spacing[2]};
  padding: ${spacing[4]};
  border: 0.5px solid ${colors.neutral[3]};
  border-radius: 4px;
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;
