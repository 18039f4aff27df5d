import styled from 'styled-components/native';

import { colors, spacing } from '@/ui/tokens';

/** Fills the screen that holds a calendar. */
export const Container = styled.View`
  flex: 1;
  width: 100%;
  justify-content: flex-start;
  background-color: ${colors.neutral[0]};
`;

export const CalendarListWrap = styled.View<{ width?: number }>`
  flex: 1;
  ${({ width }) => width !== undefined && `width: ${width}px;`}
`;

/** A little wider than the window, so that seven columns of whole pixels reach its edge. */
export function getCalendarWidth(windowWidth: number): number {
  const width = Math.ceil(windowWidth);
  return width + 9 - (width % 7);
}

export const Wrapper = styled.View`
  flex: 1;
  padding-top: 56px;
`;

export const WeekDayRow = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  left: 0;
  z-index: 1;
  flex-direction: row;
  padding: ${spacing[4]};
  padding-bottom: 0;
  background-color: ${colors.neutral[0]};
`;

export const WeekDay = styled.Text.attrs({ allowFontScaling: false })`
  width: 40px;
  height: 40px;
  padding: 10px 0;
  font-size: 14px;
  line-height: 20px;
  text-align: center;
  color: ${colors.neutral[7]};
`;

// Equal heights let the list open at any month without measuring those before it.
export const Month = styled.View<{ $isTall: boolean }>`
  height: ${({ $isTall }) => ($isTall ? 343 : 312)}px;
  padding: 0 ${spacing[4]};
`;

export const MonthTitle = styled.Text`
  padding-top: ${spacing[4]};
  font-size: 16px;
  line-height: 24px;
  font-weight: 700;
  color: ${colors.neutral[8]};
`;

export const Week = styled.View`
  flex-direction: row;
  margin: 2px 0;
`;

export const Day = styled.View`
  flex: 1;
`;
