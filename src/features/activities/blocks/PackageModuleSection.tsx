/*
 * Lists the packages of one day below a strip of departure dates, or a sold-out box when none can
 * be had. The useListedPackages hook says which day is really listed, and the section writes that
 * day back to the search criteria when they differ. The number of packages shown at first is
 * limited, and a button unfolds the rest.
 */
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { SHOW_PACKAGE_LIMIT } from '@/features/product/blocks/list/CardFilter';
import { useWhenInFront } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { useListedPackages } from '../packageMode/useListedPackages';
import { DepartureDates } from '../page/DepartureDates';
import { PackageModuleItem, type PackageModuleSectionProps } from '../page/PackageModuleItem';
import { OffersFailure } from './OffersFailure';
import { SoldOutBox, SoldOutText } from './PackageModuleSection.styles';
import { LoadingBox, Packages, Wrapper } from './PackageSection.styles';
import { SectionTitle } from './SectionTitle';

/** Lets the guest choose a day and one of its packages, to put it together. */
export function PackageModuleSection({ packageIds, ...product }: PackageModuleSectionProps) {
  const { activityId, bnbTypeId } = product;
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  // The listedDate may differ from startDate. Once the dispatch below has made them equal, its
  // condition is false and it rests.
  const { bookableDates, allDates, listedDate, query, packages } = useListedPackages(packageIds);

  // Another day folds the list again.
  const [{ date, isUnfolded }, setList] = useState({ date: startDate, isUnfolded: false });
  // Setting state while rendering makes React run the component again at once, before the old
  // unfolded list can be seen. The dates are then equal, so it does not loop.
  if (date !== startDate) setList({ date: startDate, isUnfolded: false });

  // In place of a day that can't be booked another is listed, and what is listed is what gets booked.
  useWhenInFront(!!listedDate && listedDate !== startDate && listedDate, (activityStartDate) =>
    dispatch(setCriteriaByTemp({ activityStartDate })),
  );

  const dates = <DepartureDates allDates={allDates} activityId={activityId} bnbTypeId={bnbTypeId} />;
  // On an empty list every() is true, so a day that was read and has no packages counts as sold
  // out too. The check for data keeps a first load or a failure from looking like that.
  if (query.data && packages.every(({ isSoldOut }) => isSoldOut)) {
    // With the listed day as the only one, there is nothing else to pick and the strip is left
    // out. Given 05-01 listed and 05-01 and 05-04 on offer, it stays.
    const hasOtherDates = allDates.some((day) => day !== listedDate);
    return (
      <Wrapper testID="package-module-section">
        <SectionTitle>{t('view.activity.tag.title_choose.package')}</SectionTitle>
        {!!hasOtherDates && dates}
        <OffersFailure query={bookableDates} />
        <SoldOutBox testID="package-sold-out" $isBelowDates={hasOtherDates || bookableDates.isLoadingError}>
          <SoldOutText>{t('view.activity.block_package.empty.state')}</SoldOutText>
        </SoldOutBox>
      </Wrapper>
    );
  }
  return (
    <Wrapper testID="package-module-section">
      <SectionTitle>{t('view.activity.tag.title_choose.package')}</SectionTitle>
      {dates}
      <OffersFailure query={bookableDates} />
      {query.isFetching ? (
        <LoadingBox>
          <DotLoading />
        </LoadingBox>
      ) : (
        <Packages>
          <OffersFailure query={query} />
          {packages.slice(0, isUnfolded ? undefined : SHOW_PACKAGE_LIMIT).map((packageData) => (
            <PackageModuleItem key={packageData.id} packageData={packageData} {...product} />
          ))}
          {packages.length > SHOW_PACKAGE_LIMIT && !isUnfolded && (
            <Button type="flat" isFluid testID="package-more-btn" onPress={() => setList({ date, isUnfolded: true })}>
              {t('view.activity.block_unfold.package')}
            </Button>
          )}
        </Packages>
      )}
    </Wrapper>
  );
}
