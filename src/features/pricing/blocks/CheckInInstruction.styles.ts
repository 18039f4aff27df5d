import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Container = styled.View`
  margin-top: ${spacing[2]};
  background-color: ${colors.neutral[0]};
`;

export const Header = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: ${spacing[2]} 0 ${spacing[2]} ${spacing[4]};
`;

export const Title = styled.Text`
  flex-shrink: 1;
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const Content = styled.View`
  padding: 0 ${spacing[4]} ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Value = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;
