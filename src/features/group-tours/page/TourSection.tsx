import { useEffect, useState } from 'react';

import { useLocale } from '@/core/locale';
import { getFirstDateOfMonth } from '@/core/time';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { useGroup } from '@/data/queries/useProductRecord';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { getSortedBookableMonths } from '@/features/activities/blocks/bookableDates';
import { OffersFailure } from '@/features/activities/blocks/OffersFailure';
import { Chips, LoadingBox, Packages, SubTitle, Wrapper } from '@/features/activities/blocks/PackageSection.styles';
import { useBookableDates } from '@/features/activities/blocks/useBookableDates';
import { CardFilter, SHOW_PACKAGE_LIMIT } from '@/features/product/blocks/list/CardFilter';
import { navigate, ROUTE_NAME_MAP, useRouteParams, useWhenInFront } from '@/navigation';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { Button } from '@/ui/widgets/Button';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { findFirstMonth, getMonthChoice, getYears } from './departureMonths';
import { TourItem } from './TourItem';
import { ExplanationPlace, Title, TitleWrapper, YearPickerWrapper } from './TourSection.styles';
import { useActivityToursData } from './useActivityToursData';

/** Lets the guest choose a month and one of its departures. */
export function TourSection() {
  const { t, formatDate } = useLocale();
  const { activityId, activityStartDate: linkedDate } = useRouteParams('GroupView');
  const dispatch = useAppDispatch();
  const chosenDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const { packageIds = [], isSubProduct = false } = useGroup({ id: activityId }).data ?? {};
  const dates = useBookableDates({ packageIds });
  const bookableDates = dates.data?.bookableDates ?? [];
  const months = getSortedBookableMonths(bookableDates);
  const { tours, isFetching, query } = useActivityToursData({ packageIds });

  // Another month comes folded.
  const [list, setList] = useState({ tours, isUnfolded: false });
  if (list.tours !== tours) setList({ tours, isUnfolded: false });
  const hasMore = tours.length > SHOW_PACKAGE_LIMIT;
  useEffect(() => {
    if (tours.length > SHOW_PACKAGE_LIMIT) ZuRivivere.logEvent('show_package_more_git');
  }, [tours]);

  const openMonth = (shown: string) => dispatch(setCriteriaByTemp({ activityStartDate: getFirstDateOfMonth(shown) }));

  const years = getYears(months);
  const { year, month, chips } = getMonthChoice(months, chosenDate, formatDate);

  function openFirstMonth() {
    if (linkedDate && months.includes(linkedDate.slice(0, 7))) {
      dispatch(setCriteriaByTemp({ activityStartDate: linkedDate }));
    } else if (months[0]) {
      openMonth(months[0]);
    }
  }
  const hasMonths = months.length > 0;
  useWhenInFront(hasMonths && (linkedDate || true), openFirstMonth);
  // From then on the day is the guest's choice, as long as its month has a departure.
  useWhenInFront(hasMonths && !months.includes(month), openFirstMonth);

  function openExplanation() {
    ZuRivivere.logEvent(TRACKING_EVENT.CLICK_GIT_GUARANTEED_EXPLANATION, { group: 'check' });
    navigate(ROUTE_NAME_MAP.GUARANTEED_EXPLANATION, { title: t('view_git_block_inblock_explanation_title') });
  }

  function chooseYear(chosen: string) {
    if (chosen === year) return;
    const first = findFirstMonth(months, chosen);
    if (first) openMonth(first);
  }

  function chooseMonth(chosen: string) {
    if (chosen === month) return;
    ZuRivivere.logEvent('change_month_default_git', { group: 'month' });
    openMonth(chosen);
  }

  function unfold() {
    ZuRivivere.logEvent('package_more_git');
    setList({ tours, isUnfolded: true });
  }

  const isSoldOut = bookableDates.length > 0 && months.length === 0;
  return (
    <Wrapper testID="tour-section">
      <TitleWrapper>
        <Title>{t('view.git.block.title_date')}</Title>
        <ExplanationPlace>
          <Button type="flat" icon={{ name: 'info' }} testID="guarantee-explanation-btn" onPress={openExplanation}>
            {t('view_git_block_inblock_explanation')}
          </Button>
        </ExplanationPlace>
      </TitleWrapper>
      {isSoldOut ? (
        <SubTitle $isGrey>{t('view.git.block_package.empty.state')}</SubTitle>
      ) : (
        <>
          {years.length > 1 && (
            <YearPickerWrapper>
              <SelectorPicker
                testID="tour-year-picker"
                value={year}
                options={years}
                labels={years}
                onChange={chooseYear}
              />
            </YearPickerWrapper>
          )}
          <Chips>
            <CardFilter filters={chips} selected={month} showRightArrow={false} onChange={chooseMonth} />
          </Chips>
          <OffersFailure query={dates} />
          {isFetching ? (
            <LoadingBox>
              <DotLoading />
            </LoadingBox>
          ) : (
            <Packages>
              <OffersFailure query={query} />
              {tours.slice(0, list.isUnfolded ? undefined : SHOW_PACKAGE_LIMIT).map((tour) => (
                <TourItem key={`${tour.id}-${tour.date}`} tour={tour} isSubProduct={isSubProduct} />
              ))}
              {!!hasMore && !list.isUnfolded && (
                <Button type="flat" isFluid testID="more-tours-btn" onPress={unfold}>
                  {t('view.activity.block_unfold.package')}
                </Button>
              )}
            </Packages>
          )}
        </>
      )}
    </Wrapper>
  );
}
