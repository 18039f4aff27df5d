import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useLocale } from '@/core/locale';
import { DEFAULT_MAX_SCHEDULE_MONTHS } from '@/core/utils';
import { getFirstRailDay, THSR_MAX_STAY_DAYS } from '@/data/rules/rail';
import { useAppSelector } from '@/data/store';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { Header } from '@/ui/widgets/Header';
import { Calendar, CalendarListWrap, Container, getCalendarWidth } from '../blocks/Calendar';
import { Footer } from '../blocks/Footer';
import { Screen } from './DatePicker.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    THSRDatePicker: {
      isActivity?: boolean;
      maxScheduleMonths?: number;
      onSearch?: () => void;
    };
  }
}

/** The dates of a stay with rail tickets, which has a search of its own. */
export function THSRDatePicker() {
  const screen = useScreen();
  const {
    isActivity = false,
    maxScheduleMonths = DEFAULT_MAX_SCHEDULE_MONTHS,
    onSearch,
  } = useRouteParams(ROUTE_NAME_MAP.THSR_DATE_PICKER);
  const { t } = useLocale();
  const window = useWindowDimensions();
  const fullDates = useAppSelector((state) => state.bnb.fullDates);
  const { tempCriteria, setCriteria, setTempCriteria } = useThsrCriteriaStore();
  const [firstDay] = useState(getFirstRailDay);
  const [range, setRange] = useState<{ start: string; end: string | null }>(
    tempCriteria.checkInDate < firstDay
      ? { start: '', end: null }
      : { start: tempCriteria.checkInDate, end: tempCriteria.checkOutDate },
  );

  function handleDatePress({ start, end }: { start: string; end: string | null }) {
    setRange({ start, end });
    if (end) setTempCriteria({ checkInDate: start, checkOutDate: end });
  }

  const [handleSubmit] = useDeed(() => {
    const { checkInDate, checkOutDate } = tempCriteria;
    // Prices and stock are others on other dates, so the plan has to be chosen again.
    setCriteria({ checkInDate, checkOutDate, selectedRatePlan: null });
    screen.close();
    onSearch?.();
  });

  return (
    <Screen>
      <Header title={t('searchbar.stay_date_title')} onLeftButtonPressed={screen.close} />
      <Container>
        <CalendarListWrap width={getCalendarWidth(window.width)}>
          <Calendar
            startDate={range.start}
            endDate={range.end ?? undefined}
            onCalendarDatePress={handleDatePress}
            fullDates={fullDates}
            firstEnableDate={firstDay}
            disableSelectBefore
            maxScheduleMonths={maxScheduleMonths}
            maxStayDays={THSR_MAX_STAY_DAYS}
            isActivity={isActivity}
          />
        </CalendarListWrap>
      </Container>
      <Footer
        startDate={range.start}
        endDate={range.end}
        dateRangeHint={t('view.block.inblock_THSR_extend_stay')}
        onSubmit={handleSubmit}
      />
    </Screen>
  );
}
