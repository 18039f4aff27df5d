import { type ReactNode, useState } from 'react';

import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { MemberOrderDetail } from '@/data/http';
import { ActivityExtraPeople } from '../ActivityExtraPeople';
import { ExtraPeople } from '../ExtraPeople';
import { getPaymentText } from '../getPaymentText';
import { InCash } from '../InCash';
import { PackagePrice } from '../PackagePrice';
import { PaymentMethodIcon } from '../PaymentMethodIcon';
import { TotalAmount } from '../TotalAmount';
import { isTravelSubsidy, readPriceParts } from './amountParts';
import { EVENT_TYPES } from './amountTables';
import { GuestLines, PackageLines } from './MemberOrderPriceBreakdown.styles';
import {
  ArrowRightIcon,
  ArrowUpIcon,
  CollapseButton,
  DetailTitle,
  DiscountItem,
  DiscountValue,
  InCashDesc,
  InCashDescWrapper,
  Item,
  StyledIcon,
  SubMoreTitle,
  Value,
} from './orderPrice.styles';
import { Block, Container, Content, Divider, Row, RowNest, SubTitle, SubTitleWrapper } from './orderSection.styles';

/** The member's order, and the one that was just paid. */
export type PricedOrder = Pick<
  MemberOrderDetail,
  | 'nights'
  | 'room'
  | 'amount'
  | 'isPaid'
  | 'isInstantBooking'
  | 'orderStatus'
  | 'paymentType'
  | 'thsr'
  | 'package'
  | 'combinationOption'
> & { bnb: Pick<MemberOrderDetail['bnb'], 'bnbType' | 'isPackageMode' | 'isActivity'> };

/** The money of a booked order. */
export function MemberOrderPriceBreakdown({ data }: { data: PricedOrder }) {
  const locale = useLocale();
  const { t } = locale;
  const [isExpanded, setIsExpanded] = useState(false);
  const { bnb, amount } = data;
  const { show, payment } = amount.exchange.currency;
  const { inCash } = amount;
  const paymentText = getPaymentText(
    Boolean(data.isInstantBooking),
    Boolean(data.isPaid),
    amount,
    data.orderStatus,
    data.paymentType,
    locale,
  );
  const isPaidAtProperty = (inCash?.price ?? 0) > 0 && Boolean(inCash?.currency);
  const hasDetails = Boolean(amount.ratePlan) || Boolean(bnb.isPackageMode);
  const totals = {
    amount,
    final: amount.final,
    currencyType: show,
    paymentCurrency: payment,
    tax: amount.tax,
    bnbType: bnb.bnbType,
    thsr: data.thsr,
  };

  return (
    <Container testID="order-price">
      <Content>
        <Block>
          <TotalAmount {...totals} />
          <SubsidyNote amount={amount} />
          <RowNest testID="order-payment-status">
            <SubTitleWrapper>
              <SubTitle>{paymentText}</SubTitle>
            </SubTitleWrapper>
            <PaymentMethodIcon method={amount.paymentMethod} />
          </RowNest>
          {!!isPaidAtProperty && (
            <>
              <Divider />
              <Row>
                <SubTitleWrapper>
                  <InCash amount={inCash!.price} currency={inCash!.currency} isFromOrderDetail />
                </SubTitleWrapper>
              </Row>
              <InCashDescWrapper>
                <InCashDesc>{t('order_collected_by_lodging_provider')}</InCashDesc>
                <StyledIcon name="money" />
              </InCashDescWrapper>
            </>
          )}
          {!!hasDetails && (
            <CollapseButton
              testID="order-price-toggle"
              aria-expanded={isExpanded}
              onPress={() => setIsExpanded(!isExpanded)}
            >
              {isExpanded ? <ArrowUpIcon /> : <ArrowRightIcon />}
              <DetailTitle>{t('check.block.inblock_title.room_price_details')}</DetailTitle>
            </CollapseButton>
          )}
          {!!isExpanded && <PriceLines data={data} />}
        </Block>
      </Content>
      {!!isExpanded && hasDetails && (
        <Content $isHighlight>
          <Block $isHighlight>
            <TotalAmount {...totals} isPriceDetails />
          </Block>
        </Content>
      )}
      {!!isExpanded && isPaidAtProperty && <InCash amount={inCash!.price} currency={inCash!.currency} />}
    </Container>
  );
}

function SubsidyNote({ amount: { events = [], exchange } }: Pick<PricedOrder, 'amount'>) {
  const { t, formatMoney } = useLocale();
  const event = events.find((one) => one.type === EVENT_TYPES.MOON_2021 || isTravelSubsidy(one));
  if (!event) return null;
  if (event.type === EVENT_TYPES.MOON_2021) return <SubMoreTitle>{t('order_discount_used')}</SubMoreTitle>;

  const { sign, number } = formatMoney(event.totalEventDiscount.show, exchange.currency.show, true);
  const note = t('member.subsidy_2', { paid_currency: sign, 折抵金額: number });
  const declaration = event.type === EVENT_TYPES.MOON_800_WITH_VACCINATED ? t('member.subsidy') : '';
  return <SubMoreTitle>{`${note}${declaration}`}</SubMoreTitle>;
}

function PriceLines({ data }: { data: PricedOrder }) {
  const { t, formatMoney } = useLocale();
  const { bnb, amount, nights, room } = data;
  const { show, payment } = amount.exchange.currency;
  const { isTHSRBnb, isTHSRUpselling } = getBnbTypeFlags(bnb.bnbType);
  const { coupon, couponOff, memberOff, planOff, cleaning, surcharge, discountKey } = readPriceParts(amount);
  const voucherName = t('check.block.inblock_title.lodging_voucher');

  if (isTHSRBnb || isTHSRUpselling) {
    // Rail prices come in the charged currency alone, so the coupon is told in it too.
    const railCouponOff = coupon.payment ?? 0;
    return (
      <>
        {Boolean(amount.ratePlan) && (
          <PriceLine
            isFirst
            label={t(isTHSRUpselling ? 'success_block_add_on_subtitle' : 'check.subtitle.rateplan_rate')}
            price={formatMoney(amount.payable?.payment, payment)}
          />
        )}
        {Boolean(coupon.displayText) && (
          <DiscountLine
            label={coupon.isLodgingVoucher ? voucherName : coupon.displayText}
            price={railCouponOff > 0 && formatMoney(railCouponOff, payment)}
          />
        )}
      </>
    );
  }

  const { ratePlan, extraPeople, discount, events = [] } = amount;
  const event = events.find((one) => one.type === EVENT_TYPES.MOON_2021 || isTravelSubsidy(one));
  const hasExtraPeople = (extraPeople?.count ?? 0) > 0;

  return (
    <>
      {!!bnb.isPackageMode && (
        <PackageLines>
          <PackagePrice
            packageName={data.package?.name}
            combinationOption={{ ...data.combinationOption, ...amount.combinationOption }}
            currencyType={show}
          />
        </PackageLines>
      )}
      {Boolean(coupon.displayText) && (
        <DiscountLine
          label={coupon.isLodgingVoucher ? voucherName : coupon.displayText}
          price={couponOff > 0 && formatMoney(couponOff, show)}
        />
      )}
      {!!ratePlan && (
        <PriceLine
          isFirst
          label={t('check.subtitle.rateplan_rate')}
          price={formatMoney(ratePlan.totalWithoutDiscount?.show, show)}
        />
      )}
      {!!hasExtraPeople && (
        <GuestLines>
          {bnb.isActivity ? (
            <ActivityExtraPeople extraPeople={extraPeople!} ageIntervals={[]} priceType="show" currencyType={show} />
          ) : (
            <ExtraPeople extraPeople={extraPeople!} order={{ nights, room }} priceType="show" currencyType={show} />
          )}
        </GuestLines>
      )}
      {cleaning > 0 && <PriceLine label={t('check.subtitle.clean_fee')} price={formatMoney(cleaning, show)} />}
      {Boolean(discount?.type) && (
        <DiscountLine label={discountKey && t(discountKey)} price={formatMoney(discount!.rebate.show, show)} />
      )}
      {planOff > 0 && <DiscountLine label={t('check.subtitle.rateplan_discount')} price={formatMoney(planOff, show)} />}
      {!coupon.displayText && couponOff > 0 && (
        <DiscountLine
          label={coupon.isLodgingVoucher ? voucherName : t('check.subtitle.coupon_code')}
          price={formatMoney(couponOff, show)}
        />
      )}
      {!!event && (
        <DiscountLine
          label={t(event.type === EVENT_TYPES.MOON_2021 ? 'common_extra_discount' : 'check.subsidy.title')}
          price={formatMoney(event.totalEventDiscount.show, show)}
        />
      )}
      {surcharge > 0 && (
        <PriceLine
          label={t('check.block.inblock_title.lodging_voucher_holiday')}
          price={formatMoney(surcharge, show)}
        />
      )}
      {memberOff > 0 && (
        <DiscountLine label={t('inblock.wording.member_discount')} price={formatMoney(memberOff, show)} />
      )}
    </>
  );
}

type LineProps = { label?: ReactNode; price: string | false; isFirst?: boolean };

function PriceLine({ label = '', price, isFirst = false }: LineProps) {
  return (
    <>
      {!isFirst && <Divider />}
      <Row>
        <Item>{label}</Item>
        <Value>{price}</Value>
      </Row>
    </>
  );
}

/** A coupon may have a name and no amount. */
function DiscountLine({ label = '', price }: LineProps) {
  return (
    <>
      <Divider />
      <Row>
        <DiscountItem $paddingRight={price ? 0 : 80}>{label}</DiscountItem>
        {price !== false && <DiscountValue>{`- ${price}`}</DiscountValue>}
      </Row>
    </>
  );
}
