import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { Calendar, CalendarListWrap, Container, getCalendarWidth } from '@/features/search/blocks/Calendar';
import { useRouteParams, useScreen } from '@/navigation';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Header } from '@/ui/widgets/Header';
import type { ActivityScheduleEntry } from '../blocks/bookableDates';
import { getCalendarLimits, getDayPrices } from '../getDayPrices';
import { Empty, Note, NoteText } from './ActivityDatePicker.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    ActivityDatePicker: {
      /** The schedule of the product; absent when it could not be read. */
      bookableDates?: ActivityScheduleEntry[];
      bnbTypeId?: number;
    };
  }
}

/** The days of a product, each with its lowest price. A press chooses one for the product's page. */
export function ActivityDatePicker() {
  const texts = useLocale();
  const screen = useScreen();
  const { t } = texts;
  // The prices came with the screen, and stay in their currency.
  const [currency] = useState(texts.currency);
  const { bookableDates, bnbTypeId } = useRouteParams('ActivityDatePicker');
  const dispatch = useAppDispatch();
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const { width } = useWindowDimensions();
  const limits = getCalendarLimits(bookableDates ?? []);

  function choose(activityStartDate: string) {
    ZuRivivere.logEvent('change_date_other_date_activity', { group: 'date' });
    dispatch(setCriteriaByTemp({ activityStartDate }));
  }

  return (
    <Container testID="activity-date-picker">
      <Header title={t('searchbar.stay_date_title')} onLeftButtonPressed={screen.close} />
      {bookableDates && limits ? (
        <CalendarListWrap width={getCalendarWidth(width)}>
          <Calendar
            {...limits}
            startDate={startDate ?? ''}
            endDate={startDate ?? ''}
            onCalendarDatePress={({ start }) => choose(start)}
            disableSelectBefore={false}
            isAllowSelectOnlyOneDate
            isActivity
            isDescriptionMode
            descriptions={getDayPrices(bookableDates, texts, bnbTypeId)}
          />
        </CalendarListWrap>
      ) : (
        <Empty>{t(bookableDates ? 'view.activity.block_package.empty.state' : 'alert.wording.unexpected_error')}</Empty>
      )}
      <Note>
        <Icon name="info" size={16} color={colors.neutral[7]} />
        <NoteText>{t('view_activity_calendar_currency', { currency })}</NoteText>
      </Note>
    </Container>
  );
}
