import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { CardFilter, OTHER_DATES } from '@/features/product/blocks/list/CardFilter';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Chips, SubTitle } from '../blocks/PackageSection.styles';
import { useActivitySchedule } from '../useActivitySchedule';
import { getDateChips } from './dateChips';

type DepartureDatesProps = {
  /** On which any of the packages can be booked. */
  allDates: readonly string[];
  activityId: number | string | undefined;
  couponCode?: string;
  bnbTypeId?: number;
};

/** The first days of a product, with the way to all others. */
export function DepartureDates({ allDates, activityId, couponCode, bnbTypeId }: DepartureDatesProps) {
  const { t, formatDate } = useLocale();
  const dispatch = useAppDispatch();
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const schedule = useActivitySchedule({ id: activityId, couponCode });

  function chooseDate(chosen: string) {
    if (chosen === OTHER_DATES) {
      if (schedule.isLoading) return;
      navigate(ROUTE_NAME_MAP.ACTIVITY_DATE_PICKER, { bookableDates: schedule.data?.dates, bnbTypeId });
    } else if (chosen !== startDate) {
      ZuRivivere.logEvent('change_date_default_date_activity', { group: 'date' });
      dispatch(setCriteriaByTemp({ activityStartDate: chosen }));
    }
  }

  return (
    <>
      <SubTitle>{t('view.activity.block.title_date')}</SubTitle>
      <Chips>
        <CardFilter
          isShowYearIndex
          filters={[]}
          yearFilters={getDateChips(allDates, startDate, {
            formatDate,
            otherDates: t('view.activity.block.title_button.other.date'),
          })}
          selected={startDate ?? ''}
          onChange={chooseDate}
        />
      </Chips>
    </>
  );
}
