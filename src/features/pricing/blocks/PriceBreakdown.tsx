/*
 * Lays out the price of a booking as rows: the base price, additions and deductions, then the
 * total and anything due in cash. readPriceParts and the other helpers supply the figures, and
 * optional rows are left out when their source or amount is absent. Itemised rows are in the
 * `show` currency, while the total and its tax are in the `payment` currency. A bundle that has
 * both of its prices leaves early through THSRPriceBreakdown, so the rows here don't apply to it.
 */
import { useLocale } from '@/core/locale';
import type { CombinationOption } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { POPOVER_TYPES } from '@/ui/popover';
import { ActivityExtraPeople } from '../ActivityExtraPeople';
import { ExtraPeople } from '../ExtraPeople';
import { InCash } from '../InCash';
import { PackagePrice } from '../PackagePrice';
import type { AgeInterval } from '../participantFees';
import {
  Block,
  Container,
  Content,
  DiscountItem,
  DiscountValue,
  Divider,
  Header,
  Item,
  NoticeItem,
  Row,
  TaxWrapper,
  Title,
  TotalPrice,
  TotalPriceWrapper,
  Value,
} from '../priceRows.styles';
import { isTravelSubsidy, type PricedAmount, readPriceParts } from './amountParts';
import { CURRENCY_STATUS, checkCurrencyStatus, getTotalPrice } from './amountTables';
import { Tax } from './Tax';
import { THSRPriceBreakdown } from './THSRPriceBreakdown';

export type PriceBreakdownProps = {
  amount: PricedAmount;
  /**
   * Read only for the extra people rows: ActivityExtraPeople gets the age intervals, ExtraPeople
   * gets the whole object.
   */
  order: {
    nights: number;
    room: { groupType?: number; count?: number; extraPeople?: { age?: (AgeInterval & { fee?: number })[] } };
  };
  /** Leaves out the amount in the guest's own currency and the notice on it. */
  hideCurrencyDesc?: boolean;
  /**
   * Picks ActivityExtraPeople over ExtraPeople for the extra people rows; without extra people it
   * changes nothing.
   */
  isActivity?: boolean;
  partnerNameHash?: string;
  isGroup?: boolean;
  /**
   * Like isGroup, this changes only the title of the total, not a figure.
   */
  isCruise?: boolean;
  /**
   * Selects the bundle layout only when both thsr prices are given; otherwise the ordinary rows
   * are drawn and just the label of the rate plan row differs.
   */
  isTHSRBnb?: boolean;
  /** A bundle's price before and after its coupon. */
  thsrOriginPrice?: number;
  thsrFinalPrice?: number;
  packageInfo?: { id?: number; name?: string };
  /**
   * Replaces the rate plan row with PackagePrice, leaves out the rate plan discount and gives
   * ActivityExtraPeople no age intervals.
   */
  isPackageMode?: boolean;
  combinationOption?: CombinationOption;
};

/** Every line of the price that a guest is about to pay. */
export function PriceBreakdown({
  amount,
  order,
  hideCurrencyDesc = false,
  isActivity = false,
  partnerNameHash = '',
  isGroup = false,
  isCruise = false,
  isTHSRBnb = false,
  thsrOriginPrice,
  thsrFinalPrice,
  packageInfo,
  isPackageMode = false,
  combinationOption,
}: PriceBreakdownProps) {
  const { t, formatMoney } = useLocale();
  // `show` is the currency of the itemised rows and `payment` that of the total and the tax, so an
  // amount has to be read from the matching field. The empty default lets the notice join its list
  // when no supported currencies are given.
  const { show, payment, supportedPayments = [] } = amount.exchange.currency;
  const { ratePlan, extraPeople, discount, events = [], final, tax, inCash } = amount;
  const { coupon, couponOff, memberOff, planOff, cleaning, surcharge, discountKey } = readPriceParts(amount);
  // Takes the first matching event, so at most one subsidy row is drawn.
  const subsidy = events.find(isTravelSubsidy);

  // The null checks let a price of 0 through, which a truthiness test would turn away. If either
  // price is missing, the ordinary breakdown below is drawn. This return has to stay after the
  // hook call above, as hooks must run in the same order on each render.
  if (isTHSRBnb && thsrOriginPrice != null && thsrFinalPrice != null) {
    return (
      <THSRPriceBreakdown
        // The bundle's prices come in the charged currency alone.
        currency={payment}
        couponDetails={coupon}
        thsrPrice={{ origin: thsrOriginPrice, final: thsrFinalPrice }}
      />
    );
  }

  // One flag governs three things that belong together: the payable row in the `show` currency,
  // the asterisk after the total and the notice that the asterisk points to. Testing them
  // separately could leave an asterisk with no notice.
  const isExchanged = checkCurrencyStatus(amount.exchange.currency) !== CURRENCY_STATUS.PASS && !hideCurrencyDesc;
  // A missing count is treated as 0. The non-null assertions on extraPeople further down rely on
  // this check, so loosening it could pass undefined to the child components.
  const hasExtraPeople = (extraPeople?.count ?? 0) > 0 && partnerNameHash !== PARTNER_NAME_HASH['TL-Lincoln'];
  const voucherName = t('check.block.inblock_title.lodging_voucher');

  // The coupon has two possible places, and its displayText decides between them, so it is never
  // listed twice. A named coupon comes right after the base price, even when couponOff is 0; an
  // unnamed one comes after the subsidy and only when couponOff is above 0. For example, no
  // displayText and a couponOff of 200 give the later row with the voucher name or the general
  // coupon label.
  return (
    <Container testID="price-breakdown">
      <Header>
        <Title>{t('check.block.inblock_title.room_price_details')}</Title>
      </Header>
      <Content>
        <Block>
          {isPackageMode ? (
            <PackagePrice packageName={packageInfo?.name} combinationOption={combinationOption} currencyType={show} />
          ) : (
            ratePlan && (
              <Row>
                <Item>{t(isTHSRBnb ? 'check.block.inblock_title.booking_plan' : 'check.subtitle.rateplan_rate')}</Item>
                <Value>{formatMoney(ratePlan.totalWithoutDiscount?.show, show)}</Value>
              </Row>
            )
          )}
          {Boolean(coupon.displayText) && (
            <DiscountLine
              label={coupon.isLodgingVoucher ? voucherName : coupon.displayText}
              amount={couponOff}
              currency={show}
            />
          )}
          {!!hasExtraPeople &&
            (isActivity ? (
              <ActivityExtraPeople
                extraPeople={extraPeople!}
                ageIntervals={isPackageMode ? [] : (order.room.extraPeople?.age ?? [])}
                priceType="show"
                currencyType={show}
              />
            ) : (
              <ExtraPeople extraPeople={extraPeople!} order={order} priceType="show" currencyType={show} />
            ))}
          {cleaning > 0 && <Line label={t('check.subtitle.clean_fee')} amount={cleaning} currency={show} />}
          {Boolean(discount?.type) && (
            <DiscountLine label={discountKey && t(discountKey)} amount={discount!.rebate.show} currency={show} />
          )}
          {!isPackageMode && planOff > 0 && (
            <DiscountLine label={t('check.subtitle.rateplan_discount')} amount={planOff} currency={show} />
          )}
          {subsidy && (
            <DiscountLine
              label={t('check.subtitle.subsidy')}
              amount={subsidy.totalEventDiscount.show}
              currency={show}
            />
          )}
          {!coupon.displayText && couponOff > 0 && (
            <DiscountLine
              label={coupon.isLodgingVoucher ? voucherName : t('check.subtitle.coupon_code')}
              amount={couponOff}
              currency={show}
            />
          )}
          {surcharge > 0 && (
            <Line label={t('check.block.inblock_title.lodging_voucher_holiday')} amount={surcharge} currency={show} />
          )}
          {memberOff > 0 && (
            <DiscountLine label={t('inblock.wording.member_discount')} amount={memberOff} currency={show} />
          )}
        </Block>
        <Divider />
        <Block $isHighlight>
          {!!isExchanged && (
            <>
              <Row testID="price-payable">
                <Item>{t('check.title.payable_amount')}</Item>
                <Value>{formatMoney(getTotalPrice(amount), show)}</Value>
              </Row>
              <Divider />
            </>
          )}
          <Row>
            <Title>
              {t(isGroup || isCruise ? 'check_block_title_order_value_sum_tsp' : 'check.title.payment_amount')}
            </Title>
            <TotalPriceWrapper>
              <TotalPrice testID="price-total">
                {`${formatMoney(final.payment, payment)}${isExchanged ? '*' : ''}`}
              </TotalPrice>
              {(tax?.payment ?? 0) > 0 && Boolean(payment) && (
                <TaxWrapper>
                  <Tax amount={tax!.payment} currency={payment} popoverPosition={POPOVER_TYPES.LEFT_BOTTOM} />
                </TaxWrapper>
              )}
            </TotalPriceWrapper>
          </Row>
          {!!isExchanged && (
            <>
              <Divider />
              <Row testID="price-currency-notice">
                <NoticeItem>
                  {`*${t('check.wording.orvane_only_accepts_currency', { currency: supportedPayments.join(', ') })}`}
                </NoticeItem>
              </Row>
            </>
          )}
        </Block>
        {(inCash?.price ?? 0) > 0 && Boolean(inCash?.currency) && (
          <InCash amount={inCash!.price} currency={inCash!.currency} />
        )}
      </Content>
    </Container>
  );
}

type LineProps = { label?: string; amount: number; currency: string };

/**
 * Draws its divider above itself, so a row that is left out takes its divider with it and no
 * double rule remains. DiscountLine does the same, which lets the caller add or drop either kind
 * freely.
 */
function Line({ label = '', amount, currency }: LineProps) {
  const { formatMoney } = useLocale();
  return (
    <>
      <Divider />
      <Row>
        <Item>{label}</Item>
        <Value>{formatMoney(amount, currency)}</Value>
      </Row>
    </>
  );
}

/** A coupon may have a name and no amount. */
function DiscountLine({ label = '', amount, currency }: LineProps) {
  // The amount is expected as a positive number, since the minus sign is added as text: 200 is
  // drawn as "- " and the formatted 200. At 0 or below only the label is drawn, with 80 of right
  // padding in place of the value.
  const { formatMoney } = useLocale();
  return (
    <>
      <Divider />
      <Row>
        <DiscountItem $paddingRight={amount > 0 ? 0 : 80}>{label}</DiscountItem>
        {amount > 0 && <DiscountValue>{`- ${formatMoney(amount, currency)}`}</DiscountValue>}
      </Row>
    </>
  );
}
