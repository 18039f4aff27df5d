import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { dateLibrary, useLocale } from '@/core/locale';
import { inDays } from '@/core/time';
import { ZuRivivere } from '@/core/tracking';
import { DEFAULT_MAX_SCHEDULE_MONTHS } from '@/core/utils';
import { getSearchActions, selectSearch, useAppDispatch, useAppSelector } from '@/data/store';
import { followSearchDates } from '@/data/store/useThsrCriteriaStore';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { Header } from '@/ui/widgets/Header';
import { allowSamedayBooking } from '../allowSamedayBooking';
import { Calendar, CalendarListWrap, Container, getCalendarWidth } from '../blocks/Calendar';
import { Footer } from '../blocks/Footer';
import { hasPassed } from '../blocks/freshDates';
import { openPropertyPage, openStay, openStays, type PropertyPageParams } from '../blocks/openResults';
import { addDay } from '../calendar/calendarMarks';
import { keepTags } from '../filters/keepTags';
import { trackSearchClick } from '../trackSearchClick';
import { useOpeningSearch } from '../useOpeningSearch';
import { Screen } from './DatePicker.styles';

/** The route "DatePicker" of the stay search; the cruise search has one of its own. */
export interface DatePickerParams extends PropertyPageParams {
  /** The first search: the guests are asked for next. */
  initial?: boolean;
  disableSelectBefore?: boolean;
  maxScheduleMonths?: number | null;
  maxStayDays?: number;
  isActivity?: boolean;
  packageDays?: number | null;
  dateRangeHint?: string;
  /** Opened by a stay or by favourites: `onSearch` is called, then the guest is back there. */
  fromBnb?: boolean;
  fromFavoriteDetail?: boolean;
  onSearch?: () => void;
  fromMap?: boolean;
  fromProperty?: boolean;
}

// A search for other stays may lie above a stay's page, whose days it must not take over.
const NO_LIMITS = { fullDates: undefined, bookTodayInfo: undefined };

export function DatePicker() {
  const params: DatePickerParams = useRouteParams(ROUTE_NAME_MAP.DATE_PICKER);
  const screen = useScreen();
  const { initial = false, isActivity = false, fromProperty = false } = params;
  const { t } = useLocale();
  const window = useWindowDimensions();
  const dispatch = useAppDispatch();
  const { criteria, tempCriteria } = useAppSelector(selectSearch(fromProperty));
  const { fullDates, bookTodayInfo } = useAppSelector(({ bnb }) => (params.fromBnb ? bnb : NO_LIMITS));
  const search = { ...criteria, ...tempCriteria };
  const { checkinDate, checkoutDate: end } = useOpeningSearch(params);
  // The app may stay open for days. Dates that have passed meanwhile have to be chosen anew.
  const [today] = useState(() => inDays(0));
  const [range, setRange] = useState<{ start: string; end: string | null }>(
    hasPassed(checkinDate) ? { start: '', end: null } : { start: checkinDate, end },
  );
  const actions = getSearchActions(fromProperty);

  function handleDatePress({ start, end }: { start: string; end: string | null }) {
    setRange({ start, end });
    if (end) dispatch(actions.setTempCriteriaDateRange({ checkinDate: start, checkoutDate: end }));
  }

  const [handleSubmit] = useDeed(() => {
    // Nothing else gives a date that is missing: only a link can leave one out.
    const isComplete = dateLibrary(search.checkoutDate || null).isValid();
    const checkoutDate = isComplete ? search.checkoutDate : addDay(search.checkinDate);
    const chosen = { ...search, checkoutDate };
    dispatch(actions.setCriteriaByTemp({ ...keepTags(criteria, tempCriteria), checkoutDate }));
    followSearchDates(chosen.checkinDate, checkoutDate);

    if (initial) {
      navigate(ROUTE_NAME_MAP.QUANTITY_PICKER, { initial });
      ZuRivivere.logEvent('Search_Click_Date', ZuRivivere.getDataByCriteria(chosen));
      return;
    }
    if (params.fromBnb || params.fromFavoriteDetail) {
      params.onSearch?.();
      screen.close();
    } else if (chosen.listType === 'bnb') openStay(chosen.autoCompleteItem, fromProperty);
    else if (!fromProperty) openStays(params.fromMap);
    else if (params.dismissModal) openPropertyPage(params);
    else screen.close();
    trackSearchClick(criteria.keyword, chosen);
  });

  return (
    <Screen>
      <Header
        title={t(isActivity ? 'package.searchbar.stay_date_title' : 'searchbar.stay_date_title')}
        isBack={initial}
        onLeftButtonPressed={screen.close}
      />
      <Container>
        <CalendarListWrap width={getCalendarWidth(window.width)}>
          <Calendar
            startDate={range.start}
            endDate={range.end ?? undefined}
            onCalendarDatePress={handleDatePress}
            fullDates={fullDates}
            firstEnableDate={allowSamedayBooking(bookTodayInfo, criteria.countryCode) ? today : addDay(today)}
            disableSelectBefore={params.disableSelectBefore ?? false}
            maxScheduleMonths={params.maxScheduleMonths || DEFAULT_MAX_SCHEDULE_MONTHS}
            maxStayDays={params.maxStayDays}
            isActivity={isActivity}
            packageDays={params.packageDays}
          />
        </CalendarListWrap>
      </Container>
      <Footer
        startDate={range.start}
        endDate={range.end}
        dateRangeHint={params.dateRangeHint}
        nextStep={initial}
        onSubmit={handleSubmit}
      />
    </Screen>
  );
}
