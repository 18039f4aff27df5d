import styled, { css } from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';
import type { DayMarking } from './calendarMarks';

export const Holder = styled.Pressable<{ $isInRange: boolean; $isRaised: boolean }>`
  flex: 1;
  flex-direction: row;
  height: 40px;
  z-index: ${({ $isRaised }) => ($isRaised ? 1 : 0)};
  background-color: ${({ $isInRange }) => ($isInRange ? 'rgba(30, 159, 210, 0.16)' : 'transparent')};
`;

export const Dot = styled.View`
  position: absolute;
  top: 4px;
  left: 18px;
  width: 4px;
  height: 4px;
  border-radius: 2px;
  background-color: ${colors.neutral[3]};
`;

/** Lets the band begin and end at the middle of the day's number. */
export const Cover = styled.View<{ $side: 'left' | 'right' }>`
  position: absolute;
  top: 0;
  ${({ $side }) => ($side === 'left' ? 'left: 0; width: 20px;' : 'right: 0; width: 30px;')}
  height: 40px;
  background-color: ${colors.neutral[0]};
`;

/** Keeps the band from running past the last column. */
export const Filler = styled.View`
  flex: 1;
  height: 40px;
  background-color: ${colors.neutral[0]};
`;

export const TextBox = styled.View`
  align-items: center;
  justify-content: center;
  width: 40px;
  height: 40px;
`;

type DateTextProps = { $marking: DayMarking; $isActivity: boolean };

export const struckThrough = css`
  text-decoration-line: line-through;
  text-decoration-color: ${colors.neutral[5]};
  color: ${colors.neutral[5]};
`;

export const isChosen = ({ isSelect, isStart, isEnd }: DayMarking) => Boolean(isSelect || isStart || isEnd);

export const isStruckThrough = ({ $marking, $isActivity }: DateTextProps) =>
  Boolean($marking.isEmpty || ($isActivity && $marking.isCheckoutOnly));

// Where two looks conflict, the later one wins.
export const DateText = styled.Text.attrs({ allowFontScaling: false })<DateTextProps>`
  width: 32px;
  height: 32px;
  padding: 5px 0;
  border: 1px solid transparent;
  border-radius: 16px;
  font-size: 14px;
  line-height: 20px;
  text-align: center;
  color: ${colors.neutral[8]};
  ${({ $marking }) => $marking.isCheckoutOnly && !$marking.isNearstEmpty && `color: ${colors.neutral[6]};`}
  ${({ $marking }) => $marking.isToday && `border-color: ${colors.neutral[4]};`}
  ${({ $marking }) => $marking.isBlock && `color: ${colors.neutral[6]};`}
  ${({ $marking }) =>
    isChosen($marking) &&
    `
      border-color: ${colors.primary[6]};
      background-color: ${colors.primary[6]};
      color: ${colors.neutral[0]};
    `}
  ${(props) => isStruckThrough(props) && struckThrough}
`;

/** Wider than the day, so that the bubble may reach over its neighbours. */
export const TooltipRow = styled.View<{ $align: 'center' | 'flex-start' | 'flex-end' }>`
  position: absolute;
  top: -28px;
  ${({ $align }) => {
    if ($align === 'flex-start') return 'left: 0;';
    return $align === 'flex-end' ? 'right: 0;' : 'left: -130px;';
  }}
  width: 300px;
  align-items: ${({ $align }) => $align};
  pointer-events: none;
`;

export const Bubble = styled.View`
  padding: ${spacing[1]};
  border-radius: 4px;
  background-color: rgba(0, 0, 0, 0.8);
`;

export const Message = styled.Text.attrs({ numberOfLines: 1 })`
  font-size: 12px;
  line-height: 16px;
  color: ${colors.neutral[0]};
`;

export const Triangle = styled.View`
  position: absolute;
  top: -4px;
  left: 16px;
  border: 4px solid transparent;
  border-top-color: rgba(0, 0, 0, 0.8);
  border-bottom-width: 0;
  pointer-events: none;
`;
