import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Page = styled.ScrollView`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Section = styled.View<{ $hasGap: boolean }>`
  margin-top: ${({ $hasGap }) => ($hasGap ? 8 : 0)}px;
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Title = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 500;
  color: ${colors.neutral[8]};
`;

/** Pictures reach both edges of the sheet. */
export const Pictures = styled.View`
  margin: 16px -16px 0;
`;

export const Terms = styled.View`
  margin-top: 16px;
`;

export const Description = styled.Text`
  margin-top: 16px;
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;
