/*
 * Loads and lists the departures of a group tour, month by month. The group id gives the package
 * ids, these give the bookable dates, and their analysis splits the months into a first batch and
 * the rest; the tours of the chosen months are then fetched. Paging hangs on one piece of state,
 * furtherCount, which says how many of the remaining months are asked for on top of the first
 * batch. A row shows either seats and a price with a button, or a sold-out text.
 */
import { useState } from 'react';
import { FlatList, View } from 'react-native';

import { useLocale } from '@/core/locale';
import type { GroupTour } from '@/data/http';
import { useAppSelector } from '@/data/store';
import { ListFooter } from '@/ui/widgets/ListFooter';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { GuaranteedTag } from '../GuaranteedTag';
import {
  DateCell,
  DateText,
  ItemSeparator,
  LoadingContainer,
  list,
  SeatInfoWrapper,
  SoldOutText,
  TableRow,
  ToursTableContainer,
} from './AvailableDatesModal.styles';
import { SeatInfo } from './SeatInfo';
import { TourPriceInfo } from './TourPriceInfo';
import { useGroupPackageIds } from './useGroupPackageIds';
import { useModalTours } from './useModalTours';
import { useToursAnalysis } from './useToursAnalysis';

type AvailableDatesModalProps = {
  groupId: number;
  /** The days between which the guest searches, "YYYY/MM/DD". */
  departureFrom: string;
  departureTo: string;
};

/** The departures of a group tour. Months come one by one as the guest reaches the end. */
export function AvailableDatesModal(props: AvailableDatesModalProps) {
  // Serves as the key below, so a login or logout mounts a new table and furtherCount starts at 0
  // again.
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  // A member sees other prices, from the first month on.
  return <ToursTable key={String(isLoggedIn)} {...props} isLoggedIn={isLoggedIn} />;
}

function ToursTable({ groupId, departureFrom, departureTo, isLoggedIn }: AvailableDatesModalProps & Login) {
  // The loads form a chain: without package ids neither of the two hooks that take them sends a
  // request.
  const { data: packageIds = '' } = useGroupPackageIds({ groupId });
  const analysis = useToursAnalysis({ packageIds, departureFrom, departureTo, isLoggedIn });
  // Without an analysis both lists are empty, so no month is asked for and hasMore is false.
  const { initialLoadMonths = [], remainingMonths = [] } = analysis.toursAnalysis ?? {};

  const [furtherCount, setFurtherCount] = useState(0);
  // With April, May and June remaining and furtherCount 2, April and May join the first batch.
  // Each month has its own query, so those already loaded keep their data when another is added.
  const months = useModalTours({
    packageIds,
    monthsToLoad: [...initialLoadMonths, ...remainingMonths.slice(0, furtherCount)],
    isLoggedIn,
    enabled: !analysis.isLoading,
  });
  // The first months show together.
  const tours = furtherCount === 0 && months.isLoading ? [] : months.tours;

  // Also bounds the state change made while rendering below: React renders again at once with one
  // more month, and this repeats after each empty result until a tour appears or no month is left.
  const hasMore = furtherCount < remainingMonths.length;
  // A list without rows has no end that could be reached.
  if (hasMore && months.isSuccess && !months.isFetching && tours.length === 0) setFurtherCount(furtherCount + 1);

  function loadNextMonth() {
    // The end can be reached again while a month is still on its way; the isFetching check keeps
    // that from asking for a further one.
    if (hasMore && !months.isFetching) setFurtherCount(furtherCount + 1);
  }

  // This view stands in for a list that is still empty. Once there are rows they stay, and the
  // list's footer shows the loading instead.
  if (analysis.isLoading || (months.isFetching && tours.length === 0)) {
    return (
      <LoadingContainer>
        <NativeLoading />
      </LoadingContainer>
    );
  }
  return (
    <ToursTableContainer>
      <FlatList
        testID="tour-dates"
        data={tours}
        keyExtractor={({ id, date }) => `tour-${id}-${date}`}
        renderItem={({ item }) => <TourRow tour={item} groupId={groupId} isLoggedIn={isLoggedIn} />}
        ItemSeparatorComponent={ItemSeparator}
        ListFooterComponent={<ListFooter isLoading={months.isFetching} />}
        contentContainerStyle={list}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.2}
        onEndReached={loadNextMonth}
      />
    </ToursTableContainer>
  );
}

type Login = { isLoggedIn: boolean };

function TourRow({ tour, groupId, isLoggedIn }: Login & { tour: GroupTour; groupId: number }) {
  const { t, formatDate } = useLocale();
  const { id, date, ratePlan, totalSeat, guaranteeStatus } = tour;
  // Decides the whole row: at 0 the seats, the guarantee tag, the price and the button give way to
  // the sold-out text, while at 3 they are drawn.
  const isSoldOut = ratePlan.inventory === 0;
  return (
    <TableRow testID={`tour-date-${id}-${date}`}>
      <DateCell>
        <DateText>{formatDate(date, 'YYYY/MM/DD (dd)')}</DateText>
        {!isSoldOut && (
          <SeatInfoWrapper>
            <SeatInfo inventory={ratePlan.inventory} totalSeat={totalSeat} />
            <View>
              <GuaranteedTag guaranteeStatus={guaranteeStatus} showIcon />
            </View>
          </SeatInfoWrapper>
        )}
      </DateCell>
      {isSoldOut ? (
        <SoldOutText>{t('package_view_package_sold_out')}</SoldOutText>
      ) : (
        <TourPriceInfo ratePlan={ratePlan} groupId={groupId} date={date} isLoggedIn={isLoggedIn} />
      )}
    </TableRow>
  );
}
