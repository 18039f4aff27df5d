import type { ComponentProps } from 'react';
import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { CIRCLE_WIDTH } from '../blocks/itineraryMeasures';

export const DaySectionWrapper = styled.View`
  flex-direction: row;
`;

/** As high as the day beside it. The line in it must not make it higher. */
export const DayDeco = styled.View`
  width: ${CIRCLE_WIDTH}px;
  overflow: hidden;
`;

export const Circle = styled.View`
  width: ${CIRCLE_WIDTH}px;
  height: ${CIRCLE_WIDTH}px;
  border: 5px solid ${colors.primary[1]};
  border-radius: ${CIRCLE_WIDTH / 2}px;
  background-color: ${colors.primary[5]};
`;

export const DayInfo = styled.View`
  flex: 1;
  gap: ${spacing[2]};
  margin-left: ${spacing[4]};
  padding-bottom: ${spacing[6]};
`;

export const DayTitle = styled.Text`
  font-size: 20px;
  line-height: 28px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const SummaryText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const DescriptionText = styled.Text`
  font-size: 16px;
  line-height: 24px;
  color: ${colors.neutral[7]};
`;

export const ButtonWrapper = styled.View`
  flex-direction: row;
`;

export const ShowMoreButton = styled(Button).attrs({
  type: 'flat',
  size: 'medium',
  icon: { name: 'long-arrow-right' },
} satisfies Partial<ComponentProps<typeof Button>>)``;
