import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useLocale } from '@/core/locale';
import { inDays } from '@/core/time';
import { GA_STANDARD_EVENT, TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, BNB_TYPE_TO_TYPE_NAME_EN } from '@/core/utils';
import { DEFAULT_DEPARTURE_FROM_DAY } from '@/data/rules/groupAndCruise';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { Calendar, CalendarListWrap, Container, getCalendarWidth } from '@/features/search/blocks/Calendar';
import { Footer } from '@/features/search/blocks/Footer';
import { useRegions } from '@/features/search/blocks/useRegions';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { Header } from '@/ui/widgets/Header';
import { sendSearchCustomEvent, sendSearchStandardEvent } from '../groupTracking';
import { Screen } from '../picker.styles';

const MONTHS_ON_SALE = 18;

/** The last step of a group-tour search: between which days the tour may depart. */
export function GroupDatePicker() {
  const params = useRouteParams(ROUTE_NAME_MAP.GROUP_DATE_PICKER);
  const screen = useScreen();
  const { initial = false, onChange, trackingObject } = params;
  const { t } = useLocale();
  const window = useWindowDimensions();
  const regions = useRegions().data?.regions ?? [];
  const { criteria: stored, setCriteria } = useGroupCriteriaStore();
  const groupCriteria = params.criteria ?? stored;
  const [firstDay] = useState(() => inDays(DEFAULT_DEPARTURE_FROM_DAY));
  const [range, setRange] = useState<{ start: string; end: string | null }>({
    start: groupCriteria.departureFrom,
    end: groupCriteria.departureTo,
  });

  function changeRange({ start, end }: { start: string; end: string | null }) {
    setRange({ start, end });
    if (!end) return;
    const window = { departureFrom: start, departureTo: end };
    if (initial) setCriteria(window);
    else onChange?.(window);
  }

  const [submit] = useDeed(() => {
    ZuRivivere.logEvent(TRACKING_EVENT.CLICK_SEARCH_GIT_DATE);
    if (!initial) {
      screen.close();
      return;
    }
    ZuRivivere.logEvent(GA_STANDARD_EVENT.SEARCH, {
      ...trackingObject,
      item_category: BNB_TYPE_TO_TYPE_NAME_EN[BNB_TYPE.GROUP],
    });
    sendSearchStandardEvent({ groupCriteria });
    sendSearchCustomEvent({ groupCriteria, regions });
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.MAIN_STACK,
      params: { screen: ROUTE_NAME_MAP.GROUP_LIST, params: { trackingObject } },
    });
  });

  return (
    <Screen>
      <Header title={t('choose_departure_date')} onLeftButtonPressed={screen.close} />
      <Container>
        <CalendarListWrap width={getCalendarWidth(window.width)}>
          <Calendar
            startDate={range.start}
            endDate={range.end ?? undefined}
            onCalendarDatePress={changeRange}
            firstEnableDate={firstDay}
            disableSelectBefore={false}
            maxScheduleMonths={MONTHS_ON_SALE}
            isActivity={false}
          />
        </CalendarListWrap>
      </Container>
      <Footer startDate={range.start} endDate={range.end} onSubmit={submit} isInstantSearch={initial} isGroup />
    </Screen>
  );
}
