import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const SearchBoxWrap = styled.View`
  margin-bottom: ${spacing[2]};
`;

export const NoResult = styled.View`
  align-items: center;
  padding: ${spacing[10]} ${spacing[4]};
`;

export const NoResultTitle = styled.Text`
  font-size: 18px;
  line-height: 24px;
  font-weight: 500;
  text-align: center;
  color: ${colors.neutral[8]};
`;

export const NoResultSub = styled.Text`
  margin-top: ${spacing[2]};
  font-size: 14px;
  line-height: 20px;
  text-align: center;
  color: ${colors.neutral[6]};
`;
