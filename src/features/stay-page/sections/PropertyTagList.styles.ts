import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const TagList = styled.View`
  margin-top: ${spacing[4]};
`;

export const TagRow = styled.View`
  flex-direction: row;
  margin-bottom: ${spacing[2]};
`;

export const TagIcon = styled.View`
  width: 28px;
`;

export const TagText = styled.View`
  flex: 1;
`;

export const TagName = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const TagDesc = styled.Text`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[6]};
`;
