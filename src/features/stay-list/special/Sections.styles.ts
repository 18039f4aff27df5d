import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const NoResultWrapper = styled.View`
  align-items: center;
  padding: ${spacing[6]} ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const NoResultPicture = styled.Image`
  width: 295px;
  height: 295px;
`;

export const NoResultTitle = styled.Text`
  margin: ${spacing[4]} 0 ${spacing[2]};
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const NoResultText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  text-align: center;
  color: ${colors.neutral[7]};
`;
