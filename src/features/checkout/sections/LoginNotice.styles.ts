import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Box = styled.View`
  padding: ${spacing[3]};
  border: 1px solid ${colors.primary[1]};
  border-radius: 4px;
  background-color: ${colors.primary[0]};
`;

export const Title = styled.Text`
  margin-bottom: ${spacing[1]};
  font-size: 14px;
  font-weight: 500;
  line-height: 20px;
  color: ${colors.neutral[8]};
`;

export const Content = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const Link = styled.Text.attrs({ role: 'link' })`
  font-weight: 700;
  text-decoration: underline;
  color: ${colors.primary[5]};
`;
