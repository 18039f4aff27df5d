import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

export const Section = styled.View``;

export const SectionContent = styled.Text`
  font-size: 14px;
  line-height: 20px;
  color: ${colors.neutral[7]};
`;

export const SectionTitleContent = styled(SectionContent)`
  font-weight: 500;
`;

export const NonrefundableDateRangesAnnouncementSection = styled.View`
  margin-top: ${spacing[2]};
  margin-bottom: ${spacing[2]};
`;
