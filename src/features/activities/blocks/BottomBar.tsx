/*
 * Draws the bar at the foot of a product page: a lowest price, a deposit note for groups, and a
 * button. The figures come from useLowestPrice, which goes from the product's kind to its record,
 * and from the unit ids in that record to the prices. BottomBar only formats the result, and shows
 * no price until the query for that kind has data.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import { useActivity, useGroup } from '@/data/queries/useProductRecord';
import { useActivityPackages, useCruiseRooms, useGroupTours } from '@/data/queries/useProductUnits';
import { useAppSelector } from '@/data/store';
import { useRouteParams } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { useBnbType } from '../useBnbType';
import { Accent, Bar, Price, Prices, Row, SmallText } from './BottomBar.styles';

/** The lowest price of a product on the chosen date, with the way to its packages or dates. */
export function BottomBar({ onPress }: { onPress?: () => void }) {
  const { t, formatMoney } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const { isGroup, isTwoStage, isLoaded, price, deposit } = useLowestPrice();
  // A day on which nothing can be booked has no lowest price.
  const hasPrice = isLoaded && typeof price === 'number';

  return (
    <Bar $bottom={bottom} testID="activity-bottom-bar">
      <Row>
        <Prices>
          {!!hasPrice && (
            <Price testID="activity-lowest-price">
              {formatMoney(price)}
              <SmallText>
                {`${isGroup ? ` ${t('view.git.block.inblock_price_person')}` : ''} ${t('list.listing.price_up')}`}
              </SmallText>
            </Price>
          )}
          {!!hasPrice && !!isGroup && (
            <SmallText>
              {isTwoStage ? (
                <>
                  {`${t('view_fix_block_deposit')} `}
                  <Accent>{t('view_fix_block_deposit_amount', { deposit: formatMoney(deposit) })}</Accent>
                </>
              ) : (
                t('view_no_two_stage_payment')
              )}
            </SmallText>
          )}
        </Prices>
        <Button size="large" testID="activity-bottom-btn" disabled={!isLoaded} onPress={onPress}>
          {t(isGroup ? 'view.git.block.title_date' : 'view.activity.block.inblock_button.choose.package')}
        </Button>
      </Row>
    </Bar>
  );
}

/** The page keeps all this fresh. Were prices asked for when the bar appears, all below the packages would jump. */
export const TAKE_WHAT_IS_THERE = { staleTime: Number.POSITIVE_INFINITY };

/**
 * React needs the same hooks on each render, so the queries for the three kinds are all called
 * here and their enabled flags decide which may ask.
 */
function useLowestPrice() {
  const { activityId } = useRouteParams('Activity');
  const { data: kind } = useBnbType({ id: activityId, options: TAKE_WHAT_IS_THERE });
  const { isGroup, isCruise } = getBnbTypeFlags(kind?.type);
  const startDate = useAppSelector(({ search }) => search.criteria.activityStartDate);

  const groupRecord = useGroup({ id: activityId, enabled: isGroup, ...TAKE_WHAT_IS_THERE });
  const activityRecord = useActivity({ id: activityId, enabled: !isGroup && !!activityId, ...TAKE_WHAT_IS_THERE });
  // Until the record is there, both lists are empty, so the steps below need no check of their
  // own.
  const { packageIds = [], regions = [] } = (isGroup ? groupRecord : activityRecord).data ?? {};

  // One string serves as the list of ids: [12, 15] becomes "12,15". An empty list gives an empty
  // string, which is falsy and keeps the tour and cabin queries off.
  const ids = packageIds.join(',');
  const tours = useGroupTours({ tourIds: ids, enabled: isGroup && !!ids && !!startDate, ...TAKE_WHAT_IS_THERE });
  const cabins = useCruiseRooms({
    roomIds: ids,
    checkInDate: startDate,
    enabled: isCruise && !!ids,
    ...TAKE_WHAT_IS_THERE,
  });
  const packages = useActivityPackages({ roomIds: ids, enabled: !isGroup && !isCruise, ...TAKE_WHAT_IS_THERE });

  // The deposit comes from the tours alone and is undefined for other kinds, so BottomBar reads it
  // only for groups. One region in the record is enough for two stages.
  const common = { isGroup, isTwoStage: regions.length > 0, deposit: tours.data?.lowestDepositPrice };
  // In each branch isLoaded and price come from the same query. Loaded without a price therefore
  // means that there is none: the price is hidden, but the button can be pressed.
  if (isGroup) return { ...common, isLoaded: !!tours.data, price: tours.data?.lowestPrice };
  if (isCruise) return { ...common, isLoaded: !!cabins.data, price: cabins.data?.lowestPricePerPerson };
  return { ...common, isLoaded: !!packages.data, price: packages.data?.lowestPrice };
}
