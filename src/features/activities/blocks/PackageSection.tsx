/*
 * Offers the days of an activity or cruise and the packages of the chosen day. The product record
 * gives the package ids, these give the bookable dates and the offers, and the chosen day lives in
 * the search criteria of the store. Picking a day there reloads the offers and folds the list. The
 * section also chooses the first bookable day by itself when the link brought none, or when the
 * chosen one has passed.
 */
import { useEffect, useState } from 'react';

import { useLocale } from '@/core/locale';
import { getFormatDate } from '@/core/time';
import { ZuRivivere } from '@/core/tracking';
import { getBnbTypeFlags } from '@/core/utils';
import { useActivity, useCruise } from '@/data/queries/useProductRecord';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { SHOW_PACKAGE_LIMIT } from '@/features/product/blocks/list/CardFilter';
import { hasPassed } from '@/features/search/blocks/freshDates';
import { useRouteParams, useWhenInFront } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { DepartureDates } from '../page/DepartureDates';
import { PackageItem } from '../page/PackageItem';
import { getPackageDates, getSortedAllBookableDates } from './bookableDates';
import { OffersFailure } from './OffersFailure';
import { LoadingBox, Packages, SubTitle, Wrapper } from './PackageSection.styles';
import { SectionTitle } from './SectionTitle';
import { useActivityPackagesData } from './useActivityPackagesData';
import { useBookableDates } from './useBookableDates';

/** Lets the guest choose a day and, of what can be booked then, a package. */
export function PackageSection({ bnbTypeId }: { bnbTypeId?: number }) {
  const { t } = useLocale();
  const { activityId, activityStartDate: linkedDate, coupon } = useRouteParams('Activity');
  const dispatch = useAppDispatch();
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);

  const { isCruise } = getBnbTypeFlags(bnbTypeId);
  // Just one of these two queries is enabled, and the record is taken from that one.
  const cruise = useCruise({ id: activityId, enabled: isCruise });
  const activity = useActivity({ id: activityId, enabled: !isCruise });
  const record = (isCruise ? cruise : activity).data;
  const packageIds = record?.packageIds ?? [];
  // The coupon of the route goes before the one in the record. With || an empty coupon also falls
  // back to the record's, which ?? would not do. Other products get no coupon.
  const couponCode = isCruise ? coupon || record?.ovCoupon?.code : undefined;

  const dates = useBookableDates({ packageIds, couponCode });
  const bookableDates = dates.data?.bookableDates ?? [];
  const allDates = getSortedAllBookableDates(bookableDates);
  const offers = useActivityPackagesData({
    packageIds,
    activityStartDate: startDate,
    isCruise,
    cruiseData: isCruise ? record : undefined,
  });
  // Cabins have a price without a day, but can't be booked.
  const packages = startDate ? offers.packages : [];

  // Another day folds the list again.
  const [{ date, isUnfolded }, setList] = useState({ date: startDate, isUnfolded: false });
  // Done while rendering, so that React starts over before the unfolded list of the old day is
  // shown. The next run finds equal dates and goes on.
  if (date !== startDate) setList({ date: startDate, isUnfolded: false });
  const hasMore = packages.length > SHOW_PACKAGE_LIMIT;

  // The first day is chosen once: it stays, also when it sells out.
  useWhenInFront(!linkedDate && allDates.length > 0, () =>
    dispatch(setCriteriaByTemp({ activityStartDate: allDates[0] })),
  );
  // But not when it has passed: the app may stay open for days.
  useWhenInFront(allDates[0], (activityStartDate) => {
    // A startDate that has not passed is left alone, even if it is not among the bookable days.
    if (hasPassed(startDate)) dispatch(setCriteriaByTemp({ activityStartDate }));
  });

  // A string compares by its content, while the mapped array would be a new one on each render and
  // set off the effect every time. Two plans of room 12 give "12-3,12-4".
  const packageList = packages.map(({ room, ratePlan }) => `${room.id}-${ratePlan.id}`).join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each long list is reported.
  useEffect(() => {
    if (hasMore) ZuRivivere.logEvent('show_package_more_activity');
  }, [hasMore, packageList, startDate]);

  function unfold() {
    ZuRivivere.logEvent('package_more_activity');
    // The day is stored with the flag, because the check above folds the list as soon as the two
    // days differ.
    setList({ date, isUnfolded: true });
  }

  // Needs dates that were read but leave no day to choose. While they load, or after a failure,
  // bookableDates is empty and this stays false, so the picker and the reload button can show.
  const isSoldOut = bookableDates.length > 0 && allDates.length === 0;
  // Undefined when no day is left, which also rules out isTooLate below. Dates as "YYYY-MM-DD"
  // sort as text in the order of time: "2030-05-01" is less than "2030-05-04", so with no packages
  // on the 1st the guest is told 05/04.
  const [firstDate] = allDates;
  // What must be booked earlier is not listed.
  const isTooLate = !!startDate && !!firstDate && startDate < firstDate && !!offers.query.data && packages.length === 0;
  return (
    <Wrapper testID="package-section">
      <SectionTitle>{t('view.activity.tag.title_choose.package')}</SectionTitle>
      {isSoldOut ? (
        <SubTitle $isGrey>{t('view.activity.block_package.empty.state')}</SubTitle>
      ) : (
        <>
          <DepartureDates allDates={allDates} activityId={activityId} couponCode={couponCode} bnbTypeId={bnbTypeId} />
          <OffersFailure query={dates} />
          {offers.isFetching || dates.isLoading ? (
            <LoadingBox>
              <DotLoading />
            </LoadingBox>
          ) : (
            <Packages>
              <OffersFailure query={offers.query} />
              {!!isTooLate && (
                <SubTitle $isGrey>
                  {t('view.block.inblock_wording.alert_days_ago', { date: getFormatDate(firstDate, 'MM/DD') })}
                </SubTitle>
              )}
              {packages.slice(0, isUnfolded ? undefined : SHOW_PACKAGE_LIMIT).map((row) => (
                <PackageItem
                  key={`${row.room.id}-${row.ratePlan.id}`}
                  {...row}
                  bnbTypeId={bnbTypeId}
                  packageBookableDates={dates.data && getPackageDates(bookableDates, row.room.id)}
                  isSubProduct={record?.isSubProduct}
                  isSeaware={record?.isSeaware}
                />
              ))}
              {!!hasMore && !isUnfolded && (
                <Button type="flat" isFluid testID="activity-more-packages-btn" onPress={unfold}>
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
