import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';

export const Wrap = styled.View<{ $color: string; $borderColor: string }>`
  margin-bottom: 8px;
  padding: 16px;
  border: 1px solid ${({ $borderColor }) => $borderColor};
  background-color: ${({ $color }) => $color};
`;

export const TitleWrap = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: flex-start;
`;

export const LeadingIcon = styled(Icon)`
  align-self: flex-start;
`;

export const Title = styled.Text`
  flex: 1;
  font-size: 14px;
  line-height: 20px;
  font-weight: 500;
  color: ${colors.neutral[7]};
`;

export const Deleter = styled.Pressable``;

export const Desc = styled.Text`
  margin-top: 8px;
  padding-left: 28px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;
