import { useEffect, useState } from 'react';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { CardFilter, OTHER_DATES, SHOW_PACKAGE_LIMIT } from '@/features/stay-list/blocks/CardFilter';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { getDateChips } from '../dateChips';
import { PackageModuleItem } from './PackageModuleItem';
import { SoldOutBox, SoldOutText } from './PackageModuleSection.styles';
import { Chips, LoadingBox, Packages, SubTitle, Wrapper } from './PackageSection.styles';
import { useListedPackages } from './packageMode/useListedPackages';
import { SectionTitle } from './SectionTitle';
import { useActivitySchedule } from './useActivitySchedule';

export type PackageModuleSectionProps = {
  packageIds: readonly number[];
  activityId: number | string;
  bnbTypeId?: number;
  /** The product is added to the order `parentOrderId`. */
  isSubProduct?: boolean;
  parentOrderId?: string | null;
};

/** Lets the guest choose a day and one of its packages, to put it together. */
export function PackageModuleSection({ packageIds, ...product }: PackageModuleSectionProps) {
  const { activityId, bnbTypeId } = product;
  const { t, formatDate } = useLocale();
  const dispatch = useAppDispatch();
  const { activityStartDate: linkedDate } = useRouteParams('ActivityPackageView');
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const { allDates, reply, packages, isFetching } = useListedPackages(packageIds);
  const schedule = useActivitySchedule({ id: activityId });

  // Another day folds the list again.
  const [{ date, isUnfolded }, setList] = useState({ date: startDate, isUnfolded: false });
  if (date !== startDate) setList({ date: startDate, isUnfolded: false });

  const [firstDate] = allDates;
  const needsDate = !linkedDate && !!firstDate && !allDates.includes(startDate ?? '');
  useEffect(() => {
    if (needsDate) dispatch(setCriteriaByTemp({ activityStartDate: firstDate }));
  }, [dispatch, needsDate, firstDate]);

  function chooseDate(chosen: string) {
    if (chosen === OTHER_DATES) {
      if (schedule.isFetching) return;
      navigate(ROUTE_NAME_MAP.ACTIVITY_DATE_PICKER, { bookableDates: schedule.data?.dates ?? [], bnbTypeId });
    } else if (chosen !== startDate) {
      ZuRivivere.logEvent('change_date_default_date_activity', { group: 'date' });
      dispatch(setCriteriaByTemp({ activityStartDate: chosen }));
    }
  }

  if (reply && packages.every(({ isSoldOut }) => isSoldOut)) {
    return (
      <Wrapper testID="package-module-section">
        <SectionTitle>{t('view.activity.tag.title_choose.package')}</SectionTitle>
        <SoldOutBox testID="package-sold-out">
          <SoldOutText>{t('view.activity.block_package.empty.state')}</SoldOutText>
        </SoldOutBox>
      </Wrapper>
    );
  }
  return (
    <Wrapper testID="package-module-section">
      <SectionTitle>{t('view.activity.tag.title_choose.package')}</SectionTitle>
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
      {isFetching ? (
        <LoadingBox>
          <DotLoading />
        </LoadingBox>
      ) : (
        <Packages>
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
