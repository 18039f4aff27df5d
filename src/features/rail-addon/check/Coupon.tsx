/*
 * Shows the coupon chosen in the form, an error row when its status calls for one, and a button
 * that leads to the coupon list. The ticket is drawn from the form's coupon combined with the
 * current preview. Pressing the button first loads the member's coupons and then opens the coupons
 * modal, which gets them as a route parameter.
 */
import { useWatch } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { AVAILABLE_COUPON_STATUS_CODE, COUPON_STATUS } from '@/data/rules/coupons';
import { useAppLoadingWhile } from '@/data/useAppLoading';
import { CouponTicket } from '@/features/checkout/blocks/CouponTicket';
import {
  getCouponErrorMessage,
  getCouponExpireDate,
  getCouponSubTitle,
  getCouponTitle,
} from '@/features/checkout/blocks/couponTexts';
import { navigate, ROUTE_NAME_MAP, useDeed, useScreen } from '@/navigation';
import * as Check from '@/ui/form/checkPage.styles';
import { Button } from '@/ui/widgets/Button';
import { ButtonRow, ErrorRow } from './Coupon.styles';
import { type CheckFormValues, COUPON_FIELD_KEY_BASE } from './checkFormSchema';
import { modifyPreviewCoupon } from './couponList';
import { useTHSRUpsellingCheckContext } from './THSRUpsellingCheckContext';

/** The chosen coupon, and the way to another one. */
export function Coupon() {
  const locale = useLocale();
  const { t } = locale;
  const { preview } = useTHSRUpsellingCheckContext();
  const chosen = useWatch<CheckFormValues, typeof COUPON_FIELD_KEY_BASE>({ name: COUPON_FIELD_KEY_BASE });
  const openCoupons = useOpenCoupons();

  const coupon = modifyPreviewCoupon(chosen, preview);
  const { code, couponType, expireDate } = coupon;
  // A coupon without a status counts as available. The text found here decides two things: whether
  // the error row appears, and whether the ticket looks selected or disabled.
  const error = getCouponErrorMessage(coupon.status ?? AVAILABLE_COUPON_STATUS_CODE, locale);

  // An empty code means that no coupon is chosen: the ticket is left out, and the button stays.
  return (
    <Check.Section testID="check-coupon">
      <Check.Title>{t('check.block.title.coupon')}</Check.Title>
      {code !== '' && (
        <CouponTicket
          coupon={{
            ...coupon,
            title: getCouponTitle(coupon, locale),
            subTitle: getCouponSubTitle({ couponType }, locale),
            expireDate: getCouponExpireDate({ expireDate }, locale),
            displayStatus: error ? COUPON_STATUS.IS_DISABLED : COUPON_STATUS.IS_SELECTED,
          }}
        />
      )}
      {error !== '' && (
        <ErrorRow>
          <Check.ErrorIcon />
          <Check.ErrorText testID="check-coupon-error">{error}</Check.ErrorText>
        </ErrorRow>
      )}
      <ButtonRow>
        <Button testID="check-apply-coupon" type="outline" onPress={openCoupons}>
          {t('check.coupon.title.apply_coupon')}
        </Button>
      </ButtonRow>
    </Check.Section>
  );
}

/** Opens the member's coupons; without them a code can still be typed. */
function useOpenCoupons() {
  const { member, memberOrder, firstPreview } = useTHSRUpsellingCheckContext();
  // The tickets' own, whichever the guest reads prices in.
  const { currency, originPrice } = firstPreview;
  const screen = useScreen();

  async function fetchCoupons() {
    // Without a member id there is nobody to ask for, so the request is skipped and the modal
    // opens with an empty list.
    if (!member.id) return [];
    // The amount comes from the first preview, which was asked for without a coupon, so a coupon
    // chosen since doesn't alter what is sent. Both currency fields name the currency of that
    // amount.
    const { data } = await api.tsMember.postMemberCoupons({
      memberId: member.id,
      checkInDate: memberOrder.checkInDate,
      currency,
      priceCurrency: currency,
      roomId: Number(memberOrder.roomId),
      showAmount: originPrice,
      consumerEmail: member.email,
      consumerCountryId: member.country,
    });
    return data.coupons;
  }

  const [open, isOpening] = useDeed(async () => {
    // A failed request turns into an empty list here, so it can't keep the modal from opening.
    const memberCoupons = await fetchCoupons().catch(() => []);
    // The guest may have moved on while the coupons were loading. The modal opens only if the wait
    // ends with this screen in front.
    if (await screen.whenInFront()) navigate(ROUTE_NAME_MAP.THSR_UPSELLING_COUPONS_MODAL, { memberCoupons });
  });
  useAppLoadingWhile(isOpening);
  return open;
}
