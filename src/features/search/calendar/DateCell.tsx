import type { DayMarking } from './calendarMarks';
import {
  Bubble,
  Cover,
  DateText,
  Dot,
  Filler,
  Holder,
  isChosen,
  Message,
  TextBox,
  TooltipRow,
  Triangle,
} from './DateCell.styles';

export type DateCellProps = {
  date: { day: number; dateString: string };
  marking?: DayMarking;
  onPress?: (date: { day: number; dateString: string }) => void;
  /** The check-out is awaited. */
  isSelecting: boolean;
  isActivity: boolean;
  hiddenDates?: readonly string[];
  descriptions?: Readonly<Record<string, string>>;
};

/** Stays mark the days on which guests can only leave; activities strike them through. */
export function hasDot(marking: DayMarking, isSelecting: boolean, isActivity: boolean): boolean {
  if (isActivity || !marking.isCheckoutOnly) return false;
  return isSelecting ? !marking.isNearstEmpty : !marking.isEnd;
}

/** A day of the calendar, with the band of the chosen range behind it. */
export function DateCell({ date, marking = {}, onPress, isSelecting, isActivity, hiddenDates = [] }: DateCellProps) {
  const { isStart, isEnd, isBetween, isSat, isSun, tooltip } = marking;
  const isInRange = Boolean(isStart || isEnd || isBetween);
  return (
    <Holder
      testID={`calendar-day-${date.dateString}`}
      aria-selected={isChosen(marking)}
      disabled={marking.isEmpty}
      onPress={() => onPress?.(date)}
      $isInRange={isInRange}
      $isRaised={Boolean(tooltip)}
    >
      {!!tooltip && <Tooltip alignRight={isSat} alignLeft={isSun} message={tooltip} />}
      {!!hasDot(marking, isSelecting, isActivity) && <Dot />}
      {!!isStart && <Cover $side="left" />}
      {!!isEnd && <Cover $side="right" />}
      <TextBox>
        <DateText $marking={marking} $isActivity={isActivity}>
          {hiddenDates.includes(date.dateString) ? '' : date.day}
        </DateText>
      </TextBox>
      {!!isSat && isInRange && <Filler />}
    </Holder>
  );
}

type TooltipProps = { message: string; alignRight?: boolean; alignLeft?: boolean };

/** A word above a day, kept within the calendar's edges. */
export function Tooltip({ message, alignRight = false, alignLeft = false }: TooltipProps) {
  return (
    <>
      <TooltipRow $align={alignRight ? 'flex-end' : alignLeft ? 'flex-start' : 'center'}>
        <Bubble>
          <Message>{message}</Message>
        </Bubble>
      </TooltipRow>
      <Triangle />
    </>
  );
}
