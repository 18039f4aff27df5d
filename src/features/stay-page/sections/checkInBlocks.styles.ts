import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';
import { SectionContent } from '@/ui/widgets/detailPage';

/** Takes back the gap below its last row of labels. */
export const FacilityItems = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  margin-bottom: -16px;
`;

export const CheckinTypeWrap = styled.View`
  flex-direction: row;
  width: 100%;
`;

export const CheckTimeWrap = styled.View`
  flex-direction: row;
`;

export const CheckTime = styled.View`
  flex: 1;
`;

export const TimeRow = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const ClockIcon = styled(Icon).attrs({ type: 'line', name: 'clock', size: 20, gapWidth: 8 })``;

export const RuleSection = styled.View`
  margin-top: ${spacing[4]};
`;

export const Bold = styled.Text`
  font-weight: 700;
`;

export const FurtherRules = styled(SectionContent)`
  margin-top: ${spacing[2]};
`;

export const LanguageRow = styled.View`
  flex-direction: row;
  padding: ${spacing[4]};
  background-color: ${colors.neutral[0]};
`;

export const LanguageText = styled(SectionContent)`
  flex: 1;
`;

export const Introduction = styled(SectionContent)`
  margin-bottom: ${spacing[2]};
`;
