/*
 * Renders the steppers for the quantity and for extra adults and children, then a line that sums
 * up the booking and its deposit. The counts belong to the parent: they come in as props and go
 * back through the setters. The limits come from guestLimits, where extra adults and children
 * share one total, so a change to one stepper can move the maximum of another.
 */
import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { RoomReply } from '@/data/http';
import { useRouteParams } from '@/navigation';
import { NumberPicker } from '@/ui/form/NumberPicker';
import type { PackageRatePlan } from '../packageRows';
import { useProduct } from '../useProduct';
import { ExtraTitle, Highlight, Summary, Wrapper } from './GuestPicker.styles';
import { getUnitsTextKey } from './getUnitsTextKey';
import {
  clamp,
  countChildren,
  DEFAULT_EXTRA_ADULT,
  DEFAULT_EXTRA_CHILDAGES,
  EXTRA_ADULT_AGE,
  getMaxExtraAdult,
  getMaxExtraChild,
  getMaxQuantity,
  MIN_EXTRA_ADULT,
  MIN_EXTRA_CHILD,
  MIN_QUANTITY,
  setChildren,
} from './guestLimits';

type GuestPickerProps = {
  /** The package. */
  room?: Partial<Pick<RoomReply, 'people' | 'extraPeople' | 'depositPrice'>>;
  /**
   * The inventory may still be unknown, in which case the present quantity serves as its own
   * maximum.
   */
  ratePlan?: Partial<Pick<PackageRatePlan, 'inventory'>>;
  packageLoading: boolean;
  quantity: number;
  setQuantity: (quantity: number) => void;
  extraAdult: number;
  setExtraAdult: (count: number) => void;
  /**
   * One entry for each child, holding the highest age of its band. Two children of the band 6 to
   * 11 are stored as 11, 11.
   */
  extraChildAges: readonly number[];
  setExtraChildAges: (ages: number[]) => void;
  bnbTypeId?: number;
  /** One unit an order. */
  isSeaware?: boolean;
};

/** How many of a package are booked, and who comes along beyond those it includes. */
export function GuestPicker({
  room: { people = 1, extraPeople, depositPrice } = {},
  ratePlan: { inventory } = {},
  packageLoading,
  quantity,
  setQuantity,
  extraAdult,
  setExtraAdult,
  extraChildAges,
  setExtraChildAges,
  bnbTypeId,
  isSeaware = false,
}: GuestPickerProps) {
  const { t, formatMoney } = useLocale();
  const { activityId } = useRouteParams('PackageInfo');
  const { isGroup, product } = useProduct(activityId);
  const { isCruise } = getBnbTypeFlags(bnbTypeId);

  const days = product?.activityDays;
  // Without extraPeople the total is 0, which hides the whole part for extra guests.
  const { age: bands = [], maxCountTotal = 0 } = extraPeople ?? {};
  const guests = { extraAdult, extraChildAges, maxCountTotal };
  // Until it is known how many are left, the quantity stays as it is.
  const maxQuantity = getMaxQuantity(inventory ?? quantity, isSeaware && !isGroup);

  // The upper limit wins in clamp, so with an inventory of 0 the result is 0 and not MIN_QUANTITY.
  function changeQuantity(count: number) {
    const next = clamp(count, MIN_QUANTITY, maxQuantity);
    // Leaving early matters when the stepper reports the value it already shows: going on would
    // wipe the extra guests although nothing changed.
    if (next === quantity) return;
    setQuantity(next);
    setExtraAdult(DEFAULT_EXTRA_ADULT);
    setExtraChildAges(DEFAULT_EXTRA_CHILDAGES);
  }

  // Deposits are told of tours and cruises alone.
  const hasDeposit = isGroup ? !!product?.regions?.length : !!depositPrice;
  // Groups are summed up by units, others by heads: 2 people in a package, booked 3 times, with 1
  // extra adult and 2 children make 9. The number of days is passed only when it is above 1.
  const units = isGroup
    ? t('view.git.fix.block_units_multi.git.day', { count: quantity, days })
    : t(getUnitsTextKey(days, bnbTypeId), {
        count: people * quantity + extraAdult + extraChildAges.length,
        ...(isCruise && { room: quantity }),
        ...(days !== undefined && days > 1 && { days }),
      });

  return (
    <Wrapper>
      <NumberPicker
        testID="package-quantity"
        labelTitle={t(isCruise ? 'view_block_inblock_wording_room_amount' : 'view.block.inblock_wording.counts')}
        labelSubtitle={isGroup ? `${t('view.git.block.inblock_inventory')} ` : undefined}
        labelSubtitleBold={isGroup ? inventory : undefined}
        labelSubtitleBoldStyle={{ fontWeight: '700' }}
        allowTyping
        disabled={packageLoading}
        value={quantity}
        minValue={MIN_QUANTITY}
        maxValue={maxQuantity}
        onChange={changeQuantity}
      />
      {maxCountTotal > 0 && !isGroup && (
        <>
          <ExtraTitle>{t('view.block.inblock_wording.extra.guest')}</ExtraTitle>
          {bands.map(({ from, to, fee }) => {
            const price = t('view.block.inblock_wording.extra.guest.price', { price: formatMoney(fee) });
            // A band is told apart by its first age alone: the one starting at EXTRA_ADULT_AGE
            // changes extraAdult, and the others change extraChildAges.
            if (from === EXTRA_ADULT_AGE) {
              // Only the children are taken off the total, since this is the limit for all extra
              // adults and not for further ones. With 3 places and 1 child it is 2.
              const max = getMaxExtraAdult(guests);
              return (
                <NumberPicker
                  key={from}
                  testID="package-extra-adult"
                  labelTitle={t('view.block.inblock_wording.extra.guest.adult')}
                  labelSubtitle={price}
                  disabled={packageLoading}
                  value={extraAdult}
                  minValue={MIN_EXTRA_ADULT}
                  maxValue={max}
                  onChange={(count) => setExtraAdult(clamp(count, MIN_EXTRA_ADULT, max))}
                />
              );
            }
            // A single place is for an adult.
            if (maxCountTotal === 1) return null;
            // The band's upper age identifies its children in the list, so it is passed to each of
            // the helpers here, while the label shows both ends, or one number if they are equal.
            return (
              <NumberPicker
                key={from}
                testID={`package-extra-child-${to}`}
                labelTitle={t('view.block.inblock_wording.extra.guest.child', {
                  age: from === to ? from : `${from}~${to}`,
                })}
                labelSubtitle={price}
                disabled={packageLoading}
                value={countChildren(extraChildAges, to)}
                minValue={MIN_EXTRA_CHILD}
                maxValue={getMaxExtraChild(guests, to)}
                onChange={(count) => {
                  // setChildren builds a new array on each call, so an unchanged count is stopped
                  // here before it reaches the parent's state.
                  if (count !== countChildren(extraChildAges, to)) setExtraChildAges(setChildren(guests, to, count));
                }}
              />
            );
          })}
        </>
      )}
      <Summary testID="package-summary">
        {units}
        {(!!isGroup || !!isCruise) && '，'}
        {(!!isGroup || !!isCruise) &&
          (hasDeposit ? (
            <>
              {`${t('view_fix_block_deposit')} `}
              <Highlight>{formatMoney(depositPrice)}</Highlight>
            </>
          ) : (
            t('view_no_two_stage_payment')
          ))}
      </Summary>
    </Wrapper>
  );
}
