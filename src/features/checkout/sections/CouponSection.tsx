import { useLocale } from '@/core/locale';
import type { CheckoutCoupon } from '@/data/http';
import { AVAILABLE_COUPON_STATUS_CODE, COUPON_STATUS } from '@/data/rules/coupons';
import * as Check from '@/ui/form/checkPage.styles';
import { Button } from '@/ui/widgets/Button';
import { CouponTicket } from '../blocks/CouponTicket';
import { getCouponErrorMessage, getCouponExpireDate, getCouponSubTitle, getCouponTitle } from '../blocks/couponTexts';
import { ButtonRow, ErrorRow } from './CouponSection.styles';

type CouponSectionProps = {
  coupon: CheckoutCoupon & {
    /** The price shown was asked with this coupon. */
    isVerified: boolean;
  };
  openCouponsModal: () => void;
};

export function CouponSection({ coupon, openCouponsModal }: CouponSectionProps) {
  const locale = useLocale();
  const { t } = locale;
  const isUsable = coupon.status === AVAILABLE_COUPON_STATUS_CODE;

  return (
    <Check.Section testID="check-coupon">
      <Check.Title>{t('check.block.title.coupon')}</Check.Title>
      {!!coupon.isVerified && (
        <CouponTicket
          coupon={{
            ...coupon,
            title: getCouponTitle(coupon, locale),
            subTitle: getCouponSubTitle(coupon, locale),
            expireDate: getCouponExpireDate(coupon, locale),
            displayStatus: isUsable ? COUPON_STATUS.IS_SELECTED : COUPON_STATUS.IS_DISABLED,
          }}
        />
      )}
      {!isUsable && (
        <ErrorRow>
          <Check.ErrorIcon />
          <Check.ErrorText testID="check-coupon-error">{getCouponErrorMessage(coupon.status, locale)}</Check.ErrorText>
        </ErrorRow>
      )}
      <ButtonRow>
        <Button testID="check-apply-coupon" type="outline" disabled={coupon.isHiddenMode} onPress={openCouponsModal}>
          {t('check.coupon.title.apply_coupon')}
        </Button>
      </ButtonRow>
    </Check.Section>
  );
}
