import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import type { DayMarking } from './calendarMarks';
import { isChosen, isStruckThrough, struckThrough } from './DateCell.styles';

export const Holder = styled.Pressable`
  flex: 1;
  height: 40px;
  align-items: center;
`;

export const Column = styled.View`
  align-items: center;
  width: 41px;
  height: 60px;
  padding: ${spacing[2.5]} 0;
`;

export const SmallDateText = styled.Text.attrs({ allowFontScaling: false })<{
  $marking: DayMarking;
  $isActivity: boolean;
}>`
  width: 20px;
  height: 20px;
  margin-top: ${spacing[0.5]};
  padding: 2px 0;
  border-radius: 10px;
  font-size: 12px;
  line-height: 16px;
  text-align: center;
  color: ${colors.primary[9]};
  ${({ $marking }) => $marking.isBlock && `color: ${colors.neutral[6]};`}
  ${({ $marking }) => isChosen($marking) && `background-color: ${colors.primary[6]}; color: ${colors.neutral[0]};`}
  ${(props) => isStruckThrough(props) && struckThrough}
`;

/** As wide as the day: a word like "Sold out" is wider than its column. */
export const Description = styled.Text.attrs({ numberOfLines: 1 })<{ $isEmpty: boolean }>`
  width: 52px;
  text-align: center;
  margin-top: ${spacing[0.5]};
  font-size: 12px;
  line-height: 16px;
  color: ${({ $isEmpty }) => ($isEmpty ? colors.neutral[5] : colors.neutral[7])};
`;
