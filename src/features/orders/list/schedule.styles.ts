import styled from 'styled-components/native';

import { Icon } from '@/ui/icons/Icon';
import { colors, spacing } from '@/ui/tokens';

// When a booking is: grey once it is cancelled.

type Muted = { $isCanceled: boolean };

const getSmallColor = ({ $isCanceled }: Muted) => colors.neutral[$isCanceled ? 6 : 7];

export const Schedule = styled.View`
  padding: ${spacing[3]} ${spacing[4]};
`;

export const ScheduleRow = styled.View`
  flex-direction: row;
  align-items: center;
`;

export const Range = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export const Moment = styled.View<{ $isEnd?: boolean }>`
  align-items: ${({ $isEnd }) => ($isEnd ? 'flex-end' : 'flex-start')};
`;

export const Large = styled.Text<Muted>`
  font-size: 20px;
  font-weight: 700;
  line-height: 28px;
  color: ${({ $isCanceled }) => ($isCanceled ? colors.neutral[6] : colors.primary[7])};
`;

export const Small = styled.Text<Muted>`
  font-size: 12px;
  line-height: 16px;
  color: ${getSmallColor};
`;

export const Arrow = styled(Icon).attrs<Muted>((look) => ({
  name: 'long-arrow-right',
  size: 20,
  gapWidth: 0,
  color: getSmallColor(look),
}))<Muted>``;

export const TrainIcon = styled(Icon).attrs<Muted>((look) => ({
  type: 'facility',
  name: 'THSR',
  size: 16,
  gapWidth: 0,
  color: getSmallColor(look),
}))<Muted>``;

export const VerticalLine = styled.View`
  align-self: stretch;
  width: 1px;
  margin: 0 ${spacing[3]};
  background-color: ${colors.neutral[3]};
`;

export const Total = styled.View`
  align-items: center;
  width: 60px;
`;
