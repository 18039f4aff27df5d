/*
 * Prices the package that the guest has put together and leads on to checkout. Choices and
 * quantities come from `usePackageModuleStore` and the day from the search; when one of them
 * changes, an effect asks for a new quote. That quote decides the amount shown and whether the
 * button is enabled, and its price travels to the check page together with the combination.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { beginCheckout } from '@/data/beginCheckout';
import { useAppSelector } from '@/data/store';
import { navigate, ROUTE_NAME_MAP, useDeed } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import type { ActivityCheckParams } from '../ActivityCheckParams';
import { Bar, BottomDisabledText, BottomText, Deposit, DepositAmount, Row } from './BottomBar.styles';
import { getCurrentCombination, getTicketCount, isSelectionComplete, preparePriceRequest } from './combinations';
import { usePackageModuleStore } from './usePackageModuleStore';
import { usePackagePrice } from './usePackagePrice';

type BottomBarProps = {
  activityId: number | string;
  packageId: number;
  /** The package is added to the order `parentOrderId`. */
  isSubProduct?: boolean;
  parentOrderId?: string | null;
};

/** The price of the package as it is put together, and the way to checkout. */
export function BottomBar({ activityId, packageId, isSubProduct = false, parentOrderId }: BottomBarProps) {
  const { t, formatMoney, locale, currency } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const activityStartDate = useAppSelector(({ search }) => search.criteria.activityStartDate);
  const { selectedOptions, availableCombinations, ticketOfferingQuantity, singleOfferingQuantity } =
    usePackageModuleStore();
  const { mutate: askPrice, data, isPending } = usePackagePrice();

  const isComplete = isSelectionComplete(selectedOptions);
  const currentCombination = getCurrentCombination(selectedOptions, availableCombinations);
  const quote = data?.data;
  const price = quote?.defaultPrice;
  // A price alone isn't enough: an incomplete choice sends no new request, so `isComplete` must be
  // checked as well. A price of 0 counts as no price.
  const canBook = !!price && !isPending && isComplete;

  // As an effect event this reads the latest locale and currency, without either of them making
  // the effect below run again.
  const updatePrice = useEffectEvent(() => {
    // A request needs a complete choice, a combination that matches it and a day; until then
    // nothing is asked.
    if (!isComplete || !currentCombination || !activityStartDate) return;
    const request = preparePriceRequest({
      activityStartDate,
      currentCombination,
      ticketOfferingQuantity,
      singleOfferingQuantity,
      locale,
      currency,
    });
    askPrice({ activityId, packageId, request });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes the price.
  useEffect(() => {
    updatePrice();
  }, [
    isComplete,
    activityId,
    packageId,
    activityStartDate,
    currentCombination,
    singleOfferingQuantity,
    ticketOfferingQuantity,
  ]);

  const [book] = useDeed(() => {
    if (!currentCombination || !activityStartDate) return;
    // The combination says which kinds of offering it has. The count of a kind that it lacks is
    // sent as null, even if the store holds a quantity for it.
    const { singleOffering, ticketOffering, combinationOptionId } = currentCombination;
    beginCheckout({ isActivity: true, isGroup: false, isCruise: false, isTHSRHoliday: false });
    // `adult: 1` and `roomCount: 1` are fixed here; the quantities that the guest chose travel in
    // `singleCount` and `ticketCount`.
    const params: ActivityCheckParams = {
      bnbId: activityId,
      criteria: { checkinDate: activityStartDate, activityStartDate, adult: 1, child: [] },
      roomCount: 1,
      packageId,
      singleCount: singleOffering ? singleOfferingQuantity : null,
      ticketCount: ticketOffering ? getTicketCount(ticketOfferingQuantity) : null,
      singleCountUnit: singleOffering?.unitCount,
      combinationOptionId,
      originalTotalPriceFromView: price,
    };
    // An added package goes to its own route with the parent order's id, where null is turned into
    // undefined.
    if (isSubProduct)
      navigate(ROUTE_NAME_MAP.SUB_ORDER_CHECK, { ...params, parentOrderId: parentOrderId ?? undefined });
    else navigate(ROUTE_NAME_MAP.CHECK, params);
  });

  const PriceText = canBook ? BottomText : BottomDisabledText;
  return (
    <Bar $bottom={bottom}>
      {quote?.isSupportDeposit === true && (
        <Deposit testID="module-picker-deposit">
          {quote.depositPrice ? (
            <>
              {`${t('view_fix_block_deposit')} `}
              <DepositAmount>{formatMoney(quote.depositPrice)}</DepositAmount>
            </>
          ) : (
            t('view_no_two_stage_payment')
          )}
        </Deposit>
      )}
      <Row>
        <PriceText testID="module-picker-price">
          {isPending ? '--' : price ? formatMoney(price) : t('package_view_choose_module')}
        </PriceText>
        <Button size="large" testID="module-picker-book-btn" isLoading={isPending} disabled={!canBook} onPress={book}>
          {t('view.activity.block.inblock_button.book')}
        </Button>
      </Row>
    </Bar>
  );
}
