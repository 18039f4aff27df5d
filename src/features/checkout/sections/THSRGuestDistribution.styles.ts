import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Groups = styled.View`
  gap: ${spacing[2]};
`;

export const Group = styled.View``;

export const GroupTitle = styled.Text`
  font-size: 16px;
  font-weight: 500;
  line-height: 24px;
  color: ${colors.neutral[8]};
`;

export const GroupLine = styled.Text<{ $isFirst: boolean }>`
  margin-top: ${({ $isFirst }) => ($isFirst ? spacing[2] : 0)};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
