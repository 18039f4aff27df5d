import { useState } from 'react';
import { useFormContext } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { api, type MemberCoupon, type THSRUpsellingPreview } from '@/data/http';
import { AVAILABLE_COUPON_STATUS_CODE, COUPON_TYPE, type CouponType } from '@/data/rules/coupons';
import { CouponCodeBox } from '@/features/checkout/blocks/CouponCodeBox';
import { CouponTicket } from '@/features/checkout/blocks/CouponTicket';
import { getCouponErrorMessage } from '@/features/checkout/blocks/couponTexts';
import { ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { type CheckFormValues, COUPON_FIELD_KEY_BASE } from './checkFormSchema';
import { getCouponList, getPriceDetails, modifyPreviewCoupon } from './couponList';
import { useTHSRUpsellingCheckContext } from './THSRUpsellingCheckContext';
import { Container, NotUse } from './THSRUpsellingCouponsModal.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    THSRUpsellingCouponsModal: { memberCoupons: MemberCoupon[] };
  }
}

type Choice = { type: CouponType; code: string };

/** Lets the guest type a coupon code, choose one of their coupons, or do without. */
export function THSRUpsellingCouponsModal() {
  const { memberCoupons } = useRouteParams(ROUTE_NAME_MAP.THSR_UPSELLING_COUPONS_MODAL);
  const locale = useLocale();
  const { t } = locale;
  const screen = useScreen();
  const { getValues } = useFormContext<CheckFormValues>();
  const { bnb, preview, firstPreview } = useTHSRUpsellingCheckContext();
  const [error, setError] = useState('');
  const [apply, isPending] = useUpdateSubOrderPreview(setError);

  const { couponDetails } = getPriceDetails(preview);
  const currentCoupon = modifyPreviewCoupon(getValues(COUPON_FIELD_KEY_BASE), preview);
  const coupons = getCouponList({ memberCoupons, ovCoupon: bnb.ovCoupon, firstPreview, currentCoupon }, locale);

  function choose(choice: Choice) {
    if (choice.code !== '' || (couponDetails?.payment ?? 0) > 0) apply(choice);
    else screen.close();
  }

  return (
    <Container testID="coupons-modal">
      <CouponCodeBox
        error={error}
        isApplying={isPending}
        disabled={isPending}
        onEdit={() => setError('')}
        onApply={(code) => apply({ type: COUPON_TYPE.MANUAL, code })}
      />
      {isPending ? (
        <DotLoading />
      ) : (
        <>
          {coupons.map((coupon, index) => (
            <CouponTicket
              key={index}
              coupon={coupon}
              isListedCoupon
              handleClickCoupon={() => choose({ type: coupon.couponType as CouponType, code: coupon.code })}
            />
          ))}
          {coupons.length === 0 && (
            <NoResultPage
              image={require('../../../../assets/images/no_result.png')}
              title={t('check.coupon.title.no_coupon')}
            />
          )}
          {!bnb.ovCoupon && coupons.length > 0 && (
            <NotUse>
              <Button
                testID="coupon-not-use"
                type="flat"
                size="small"
                onPress={() => choose({ type: COUPON_TYPE.NOT_USE, code: '' })}
              >
                {t('check.coupon.label.not_use')}
              </Button>
            </NotUse>
          )}
        </>
      )}
    </Container>
  );
}

/** Asks for the price with a coupon. Only a good one changes anything: the guest pays what the checkout shows. */
function useUpdateSubOrderPreview(onRefusal: (message: string) => void) {
  const locale = useLocale();
  const screen = useScreen();
  const { setValue } = useFormContext<CheckFormValues>();
  const { previewRequest, setPreview } = useTHSRUpsellingCheckContext();

  async function takeIn(preview: THSRUpsellingPreview, { type, code }: Choice) {
    if (!(await screen.whenInFront())) return;
    // No coupon may come as an empty list, which has no verdict.
    const { status = AVAILABLE_COUPON_STATUS_CODE } = preview.coupon ?? {};
    if (status !== AVAILABLE_COUPON_STATUS_CODE) {
      onRefusal(getCouponErrorMessage(status, locale));
      return;
    }
    setPreview(preview);
    setValue(`${COUPON_FIELD_KEY_BASE}.type`, type, { shouldTouch: true });
    setValue(`${COUPON_FIELD_KEY_BASE}.code`, code, { shouldTouch: true });
    screen.close();
  }

  return useDeed((choice: Choice) =>
    api.thsr.postSubOrderPreviewTHSRCheck({ ...previewRequest, coupon: choice.code || null }).then(
      ({ data }) => takeIn(data, choice),
      () => onRefusal(getCouponErrorMessage(undefined, locale)),
    ),
  );
}
