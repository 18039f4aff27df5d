import { FlashList } from '@shopify/flash-list';
import { startTransition, useEffect, useLayoutEffect, useState } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import { useShallow } from 'zustand/react/shallow';

import { useLocale } from '@/core/locale';
import { useScreen } from '@/navigation';
import { calcMarks, getInitMarks, type MarksByDate, type TooltipRequest } from '../calendar/calendarMarks';
import { type CalendarMonth, getCalendarMonths } from '../calendar/calendarMonths';
import { DateCell, type DateCellProps } from '../calendar/DateCell';
import { DateWithDesc } from '../calendar/DateWithDesc';
import { pressDay } from '../calendar/pressDay';
import { Day, Month, MonthTitle, Week, WeekDay, WeekDayRow, Wrapper } from './Calendar.styles';

export { CalendarListWrap, Container, getCalendarWidth } from './Calendar.styles';

export type CalendarProps = {
  /** The check-in, or the one chosen date. The calendar opens at its month. */
  startDate?: string;
  endDate?: string;
  onCalendarDatePress: (dates: { start: string; end: string | null }) => void;
  /** Nights that are sold out, in ascending order. */
  fullDates?: readonly string[];
  /** The longest stay in nights. */
  maxStayDays?: number;
  firstEnableDate: string;
  /** Days whose number is not drawn. */
  hiddenDates?: readonly string[];
  /** Greys the days before the check-in while the check-out is awaited. */
  disableSelectBefore: boolean;
  /** How many months are offered. */
  maxScheduleMonths: number;
  /** Each press chooses one date and closes the screen. */
  isAllowSelectOnlyOneDate?: boolean;
  disableMarkSelect?: boolean;
  disableMarkToday?: boolean;
  isActivity: boolean;
  /** Of an activity: a press on its first day chooses them all. */
  packageDays?: number | null;
  /** Draws a text under each day. */
  isDescriptionMode?: boolean;
  descriptions?: Readonly<Record<string, string>>;
  /** Presses do nothing. */
  isPreview?: boolean;
};

interface CalendarState {
  marks: MarksByDate;
  /** The check-out is awaited. */
  isSelecting: boolean;
  press: (date: string) => void;
}

const NO_DATES: readonly string[] = [];
const NO_DESCRIPTIONS = {};
const NO_MARKS = {};
const TOOLTIP_MS = 2500;

/** Months to scroll through, on which a stay, a package or one date is chosen. */
export function Calendar({
  startDate = '',
  endDate = '',
  onCalendarDatePress,
  fullDates = NO_DATES,
  maxStayDays,
  firstEnableDate,
  hiddenDates = NO_DATES,
  disableSelectBefore,
  maxScheduleMonths,
  isAllowSelectOnlyOneDate = false,
  disableMarkSelect = false,
  disableMarkToday = false,
  isActivity,
  packageDays,
  isDescriptionMode = false,
  descriptions = NO_DESCRIPTIONS,
  isPreview = false,
}: CalendarProps) {
  const { t } = useLocale();
  const screen = useScreen();
  const [tooltip, setTooltip] = useState<TooltipRequest | null>(null);
  const [isLoaded, setIsLoaded] = useState(false);
  // The months and the days on offer stay as they were when the calendar opened.
  const [{ months, openingIndex }] = useState(() => getCalendarMonths(startDate, firstEnableDate, maxScheduleMonths));
  const [initMarks] = useState(
    getInitMarks({ fullDates, firstEnableDate, maxScheduleMonths, isAllowSelectOnlyOneDate, disableMarkToday }),
  );
  const marks = calcMarks({
    initMarks,
    disableSelectBefore,
    fullDates,
    start: startDate,
    end: endDate,
    tooltip,
    firstEnableDate,
    maxScheduleMonths,
    maxStayDays,
    isAllowSelectOnlyOneDate,
    disableMarkSelect,
  });

  function press(date: string) {
    if (isPreview || !screen.isInFront()) return;
    const choice = pressDay({
      date,
      marking: marks[date] ?? NO_MARKS,
      startDate,
      endDate,
      isAllowSelectOnlyOneDate,
      isActivity,
      packageDays: packageDays ?? 1,
    });
    if (!choice) return;
    const { start, end, isCheckoutOnly } = choice;
    setTooltip(isCheckoutOnly ? { date, message: t('searchbar.stay_limitation_only_checkout') } : null);
    onCalendarDatePress({ start, end });
    if (isAllowSelectOnlyOneDate) screen.close();
  }

  // Each day listens to its own marks, so that a press draws only the days it changes.
  const state: CalendarState = { marks, isSelecting: Boolean(startDate) && !endDate, press };
  const [store] = useState(() => createStore(() => state));
  useLayoutEffect(() => store.setState(state));

  useEffect(() => {
    if (!tooltip) return;
    const timer = setTimeout(() => setTooltip(null), TOOLTIP_MS);
    return () => clearTimeout(timer);
  }, [tooltip]);

  const look = { isActivity, hiddenDates, descriptions };
  return (
    <Wrapper>
      <WeekDayHeader />
      <FlashList
        data={months}
        keyExtractor={(month) => month.firstDay}
        initialScrollIndex={openingIndex}
        // Months out of sight can wait until the first ones stand.
        drawDistance={isLoaded ? 600 : 0}
        onLoad={() => startTransition(() => setIsLoaded(true))}
        // Until then it takes the months above for lower than they are, and draws later ones over the one it opens at.
        style={{ opacity: isLoaded || openingIndex < 2 ? 1 : 0 }}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => (
          <MonthView month={item} store={store} look={look} isDescriptionMode={isDescriptionMode} />
        )}
      />
    </Wrapper>
  );
}

function WeekDayHeader() {
  const { calendarLocaleConfig } = useLocale();
  return (
    <WeekDayRow>
      {calendarLocaleConfig().dayNamesShort.map((name, weekday) => (
        <Day key={weekday}>
          <WeekDay>{name}</WeekDay>
        </Day>
      ))}
    </WeekDayRow>
  );
}

type DaysProps = {
  store: StoreApi<CalendarState>;
  look: Pick<DateCellProps, 'isActivity' | 'hiddenDates' | 'descriptions'>;
  isDescriptionMode: boolean;
};

function MonthView({ month, ...days }: DaysProps & { month: CalendarMonth }) {
  const { t, formatDate } = useLocale();
  return (
    <Month $isTall={days.isDescriptionMode}>
      <MonthTitle>{formatDate(month.firstDay, t('search.wording.calendar_month').replace('yyyy', 'YYYY'))}</MonthTitle>
      {month.weeks.map((week, index) => (
        <Week key={index}>
          {week.map((date, weekday) => (date ? <DayView key={date} date={date} {...days} /> : <Day key={weekday} />))}
        </Week>
      ))}
    </Month>
  );
}

function DayView({ date, store, look, isDescriptionMode }: DaysProps & { date: string }) {
  const marking = useStore(
    store,
    useShallow((state) => state.marks[date] ?? NO_MARKS),
  );
  // Other days look the same while the check-out is awaited.
  const isSelecting = useStore(store, (state) => state.isSelecting && !!state.marks[date]?.isCheckoutOnly);
  const Cell = isDescriptionMode ? DateWithDesc : DateCell;
  return (
    <Cell
      date={{ day: Number(date.slice(8)), dateString: date }}
      marking={marking}
      isSelecting={isSelecting}
      onPress={() => store.getState().press(date)}
      {...look}
    />
  );
}
