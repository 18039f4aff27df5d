import { useEffect, useEffectEvent, useState } from 'react';

import { useLocale } from '@/core/locale';
import type { OrderPreview } from '@/data/http';
import { COUPON_TYPE } from '@/data/rules/coupons';
import type { CheckRouteParams } from '../blocks/checkRouteParams';
import type { CheckFacts } from './getCheckFacts';
import {
  type ChangeKind,
  calcRoomTotalPrice,
  checkPriceAndRefundChange,
  getChangeMessage,
} from './priceAndRefundChange';
import type { CheckAlerts } from './useCheckAlert';

type Preview = OrderPreview & { askedCouponType?: string };

/** The price as the product page counts it, before any coupon. */
function getListPrice(
  { amount, thsrOriginPrice = 0 }: OrderPreview,
  { isTHSRBnb, isPackageMode }: Pick<CheckFacts, 'isTHSRBnb' | 'isPackageMode'>,
) {
  if (isTHSRBnb) return thsrOriginPrice;
  if (!isPackageMode) return calcRoomTotalPrice(amount);
  const { singleOffering, ticketOffering = [] } = amount.combinationOption ?? {};
  if (singleOffering) return singleOffering.totalWithoutDiscount.show;
  return ticketOffering.reduce((sum, { totalWithoutDiscount }) => sum + totalWithoutDiscount.show, 0);
}

function getPriceFromPage(
  { thsrInfo, discountPrice, originalTotalPriceFromView }: CheckRouteParams,
  { isTHSRBnb, isHalcyra }: CheckFacts,
) {
  if (isTHSRBnb && thsrInfo) return thsrInfo.price;
  return isHalcyra ? discountPrice : originalTotalPriceFromView;
}

/** Tells the guest when the price or the refund terms are no longer what the product page showed. */
export function useChangeCheck({
  preview,
  facts,
  params,
  alerts: { showNotice, showCouponEnd },
  rememberRefusal,
}: {
  preview: Preview | undefined;
  facts: CheckFacts;
  params: CheckRouteParams;
  alerts: CheckAlerts;
  /** Of the product's own coupon. */
  rememberRefusal: () => void;
}) {
  const { t, currency } = useLocale();
  const [firstCurrency] = useState(currency);
  const [previous, setPrevious] = useState<{ price: number; currency: string }>();
  const [isRefundPolicyChanged, setIsRefundPolicyChanged] = useState(false);
  const lastPrice = previous?.price ?? getPriceFromPage(params, facts);

  const check = useEffectEvent((answer: Preview) => {
    const currentPrice = getListPrice(answer, facts);
    const { isPriceChange, isRefundChange } = checkPriceAndRefundChange({
      // Another product's page may have switched the currency meanwhile.
      previousPrice: currency === (previous?.currency ?? firstCurrency) ? lastPrice : undefined,
      currentPrice,
      previousRefund: params.refundPolicy,
      currentRefund: answer.refundPolicyRules,
    });
    const hasNewTerms = facts.isRtx && isRefundChange;
    setPrevious({ price: currentPrice, currency });
    setIsRefundPolicyChanged(hasNewTerms);

    const kind = getKind(isPriceChange, hasNewTerms && !isRefundPolicyChanged);
    if (kind) showNotice(t('alert.wording.headsup'), t(getChangeMessage(kind)));
    // An answer that names no status doesn't refuse the coupon. A refusal comes last, in place of any notice before it:
    // the only way on is back to the product.
    const couponStatus = answer.coupon?.status ?? 0;
    if (answer.askedCouponType === COUPON_TYPE.OV_COUPON && couponStatus !== 0) {
      rememberRefusal();
      showCouponEnd();
    }
  });
  useEffect(() => {
    if (preview) check(preview);
  }, [preview]);

  return { lastPrice, isRefundPolicyChanged };
}

function getKind(isPriceChange: boolean, isRefundChange: boolean): ChangeKind | null {
  if (isRefundChange) return isPriceChange ? 'price_and_refund' : 'refund';
  return isPriceChange ? 'price' : null;
}
