import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Row = styled.Pressable`
  flex-direction: row;
  align-items: center;
  padding: ${spacing[4]};
`;

export const Texts = styled.View`
  flex: 1;
`;

export const Name = styled.Text<{ $isTitle: boolean }>`
  font-size: 14px;
  line-height: 20px;
  font-weight: ${({ $isTitle }) => ($isTitle ? 500 : 400)};
  color: ${colors.neutral[8]};
`;

export const Detail = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[6]};
`;

export const List = styled.ScrollView`
  flex: 1;
  background-color: ${colors.neutral[0]};
`;

export const Line = styled.View`
  height: 1px;
  background-color: ${colors.neutral[3]};
`;
