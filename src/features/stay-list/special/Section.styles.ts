import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Wrapper = styled.View<{ $isGrey: boolean }>`
  padding: ${spacing[6]} 0 ${spacing[4]};
  background-color: ${({ $isGrey }) => colors.neutral[$isGrey ? 2 : 0]};
`;

export const Heading = styled.View`
  padding: 0 ${spacing[4]};
`;

export const Title = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const Description = styled.Text`
  margin-top: ${spacing[1]};
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const FilterTitle = styled.Text`
  margin-top: ${spacing[3]};
  font-size: 14px;
  line-height: 20px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const FilterWrap = styled.View`
  margin-top: ${spacing[2]};
`;

/** The space above and below leaves room for the cards' shadows. */
export const row = { paddingHorizontal: 16, paddingVertical: 12 };

export const SeeMoreWrap = styled.View`
  padding: 0 ${spacing[4]};
`;
