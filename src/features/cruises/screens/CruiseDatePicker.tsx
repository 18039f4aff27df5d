/*
 * Lets the guest pick a range of departure days and works in one of two modes. As the last step of
 * a search it commits criteria and range to the store and opens the cruise list. With `initial`
 * set to false it only serves its opener, which hears of each complete range through onChange, so
 * submitting just closes the screen. The range is local state until then.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useLocale } from '@/core/locale';
import { inDays } from '@/core/time';
import { TRACKING_EVENT } from '@/core/tracking';
import { DEFAULT_CRUISE_START_DATE } from '@/data/rules/groupAndCruise';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { Calendar, CalendarListWrap, Container, getCalendarWidth } from '@/features/search/blocks/Calendar';
import { Footer } from '@/features/search/blocks/Footer';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { Header } from '@/ui/widgets/Header';
import { sendCruiseListCustomEvent, trackCruiseUtmEvent } from '../cruiseReports';
import type { CruisePickerParams } from '../pickerParams';
import { Screen } from './CruiseDatePicker.styles';

const SHOWN_MONTHS = 25;

/** Between which days a cruise may depart. Unless its opener asks for the range alone, it starts the search. */
export function CruiseDatePicker() {
  const params: CruisePickerParams = useRouteParams(ROUTE_NAME_MAP.DATE_PICKER);
  const screen = useScreen();
  // Leaving `initial` out means a search is started; an opener that wants only the range has to
  // pass false.
  const { criteria = {}, initial: isInstantSearch = true, onChange } = params;
  const { t } = useLocale();
  const window = useWindowDimensions();
  const setCriteria = useCruiseCriteriaStore((state) => state.setCriteria);
  // The first day open to choice is worked out once, so it does not shift while the screen stays
  // open.
  const [firstDay] = useState(() => inDays(DEFAULT_CRUISE_START_DATE));
  // Missing dates are held as null and turned into undefined for the calendar below. The opener's
  // dates only set the start; later params do not change the range.
  const [range, setRange] = useState({ startDate: criteria.startDate ?? null, endDate: criteria.endDate ?? null });

  function changeRange({ start: startDate, end: endDate }: { start: string; end: string | null }) {
    setRange({ startDate, endDate });
    // A range without an end is still being picked, so the opener is not told of it yet.
    if (endDate) onChange?.({ startDate, endDate });
  }

  // Both modes are tracked before they part, so the press counts whether or not it starts a
  // search.
  const [submit] = useDeed(() => {
    const action = TRACKING_EVENT.SEARCH_CLICK_CRUISE_DATE;
    trackCruiseUtmEvent(action);
    sendCruiseListCustomEvent({ cruiseCriteria: criteria, action });
    // The opener already has the range from changeRange, so there is nothing left to hand over.
    if (!isInstantSearch) {
      screen.close();
      return;
    }
    // The store is filled before the list opens, since the params below do not carry the criteria.
    // The range comes last to replace the dates that the opener passed in.
    setCriteria({ ...criteria, ...range });
    onChange?.(range);
    const { cruiseIds } = criteria;
    // The time gives the list new params even when the same search is repeated. The ids of ships
    // are passed only if the criteria have them.
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.MAIN_STACK,
      params: {
        screen: ROUTE_NAME_MAP.CRUISE_LIST,
        params: { updateAt: Date.now(), ...(cruiseIds && { cruiseIds }) },
      },
    });
  });

  return (
    <Screen>
      <Header title={t('view.git.block.title_date')} onLeftButtonPressed={screen.close} />
      <Container>
        <CalendarListWrap width={getCalendarWidth(window.width)}>
          <Calendar
            startDate={range.startDate ?? undefined}
            endDate={range.endDate ?? undefined}
            onCalendarDatePress={changeRange}
            firstEnableDate={firstDay}
            disableSelectBefore={false}
            maxScheduleMonths={SHOWN_MONTHS}
            isActivity={false}
          />
        </CalendarListWrap>
      </Container>
      <Footer {...range} onSubmit={submit} isInstantSearch={isInstantSearch} isGroup />
    </Screen>
  );
}
