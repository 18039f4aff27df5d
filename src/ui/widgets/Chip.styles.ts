import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

export const Wrap = styled.View`
  flex-direction: row;
  align-items: center;
  max-width: 100%;
  padding: 4px 0 4px 8px;
  border-radius: 20px;
  background-color: ${colors.neutral[3]};
`;

export const Name = styled.Text`
  flex-shrink: 1;
  margin-right: 8px;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;

export const Deleter = styled.Pressable``;

export const CrossIcon = styled(Icon)`
  width: 20px;
  height: 20px;
`;
