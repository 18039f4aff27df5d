import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Page = styled.View`
  flex: 1;
  background-color: ${colors.neutral[2]};
`;

export const Scroller = styled.ScrollView.attrs({ showsVerticalScrollIndicator: false })`
  flex: 1;
`;

export const AnnouncementWrap = styled.View`
  padding: ${spacing[4]};
`;

export const NextSteps = styled.View`
  gap: ${spacing[2]};
  margin-bottom: ${spacing[2]};
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const Heading = styled.Text`
  font-size: 20px;
  font-weight: 700;
  line-height: 28px;
  color: ${colors.neutral[8]};
`;

export const Buttons = styled.View<{ $bottom: number }>`
  gap: ${spacing[2]};
  padding: ${spacing[4]} ${spacing[4]} ${({ $bottom }) => $bottom + 16}px;
`;

export const Failure = styled.View`
  flex: 1;
  justify-content: center;
  gap: ${spacing[4]};
  padding: ${spacing[4]};
`;

export const FailureText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  text-align: center;
  color: ${colors.neutral[7]};
`;
