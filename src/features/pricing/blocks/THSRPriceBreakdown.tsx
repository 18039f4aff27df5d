/*
 * Shows an original price, an optional coupon deduction and a final amount, all in one currency.
 * The details can be folded away with the button in the header, while the final amount stays
 * visible. The figures are drawn as the caller gives them.
 */
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import type { AppliedCoupon } from '@/data/http';
import { Button } from '@/ui/widgets/Button';
import {
  Content,
  DiscountPrice,
  DiscountValue,
  Divider,
  FinalAmount,
  FinalAmountBlock,
  FinalAmountText,
  Header,
  OriginPrice,
  OriginPriceRow,
  OriginPriceTitle,
  PriceDetailsBlock,
  Title,
} from './THSRPriceBreakdown.styles';

type THSRPriceBreakdownProps = {
  /** Of all amounts. */
  currency: string;
  couponDetails?: Partial<AppliedCoupon>;
  /** Tickets added to an order, not a bundle of tickets and a stay. */
  isTHSRUpselling?: boolean;
  /**
   * `final` isn't derived from `origin` and the coupon here: with 3000, a coupon of 200 and a
   * final of 2800, the caller has to supply all three consistently.
   */
  thsrPrice: { origin: number; final: number };
};

export function THSRPriceBreakdown({
  currency,
  couponDetails = {},
  isTHSRUpselling = false,
  thsrPrice,
}: THSRPriceBreakdownProps) {
  const { t, formatMoney } = useLocale();
  // Starts open, so the details are visible until the guest hides them.
  const [isExpanded, setIsExpanded] = useState(true);
  // The default of 0 lets a coupon without an amount pass the comparisons below; it then shows its
  // name alone, if it has one.
  const { displayText, payment = 0, isLodgingVoucher } = couponDetails;
  // An empty displayText falls back to a general label as well, which is why this uses || and not
  // ??.
  const couponName =
    displayText || t(isLodgingVoucher ? 'check.block.inblock_title.lodging_voucher' : 'check.subtitle.coupon_code');

  return (
    <Content testID="thsr-price-breakdown">
      <Header>
        <Title>{t('check.block.inblock_title.room_price_details')}</Title>
        <Button
          testID="thsr-price-toggle"
          shape="rounded"
          size="small"
          type="flat"
          level="primary"
          onPress={() => setIsExpanded(!isExpanded)}
        >
          {t(isExpanded ? 'payment_hide_order_details' : 'check.button.see_total_amount_details')}
        </Button>
      </Header>
      {!!isExpanded && (
        <PriceDetailsBlock>
          <OriginPriceRow>
            <OriginPriceTitle>
              {t(isTHSRUpselling ? 'success_block_add_on_subtitle' : 'check.block.inblock_title.booking_plan')}
            </OriginPriceTitle>
            <OriginPrice>{formatMoney(thsrPrice.origin, currency)}</OriginPrice>
          </OriginPriceRow>
          {(Boolean(displayText) || payment > 0) && (
            <>
              <Divider />
              <OriginPriceRow>
                <DiscountPrice $paddingRight={payment > 0 ? 0 : 80}>{couponName}</DiscountPrice>
                {payment > 0 && <DiscountValue>{`- ${formatMoney(payment, currency)}`}</DiscountValue>}
              </OriginPriceRow>
            </>
          )}
        </PriceDetailsBlock>
      )}
      <Divider />
      <FinalAmountBlock>
        <FinalAmountText>{t('check.title.payment_amount')}</FinalAmountText>
        <FinalAmount>{formatMoney(thsrPrice.final, currency)}</FinalAmount>
      </FinalAmountBlock>
    </Content>
  );
}
