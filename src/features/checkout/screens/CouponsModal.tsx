import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { type CouponInput, generateCouponBody } from '@/data/builders/orderBodies';
import { api, type CheckoutCoupon, type ExclusiveCoupon } from '@/data/http';
import { AVAILABLE_COUPON_STATUS_CODE, COUPON_STATUS, COUPON_TYPE } from '@/data/rules/coupons';
import { useAppSelector } from '@/data/store';
import { useDeed, useRouteParams, useScreen, useWhenInFront } from '@/navigation';
import { DotLoading } from '@/ui/widgets/DotLoading';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { CouponCodeBox } from '../blocks/CouponCodeBox';
import { CouponTicket } from '../blocks/CouponTicket';
import { getCouponErrorMessage } from '../blocks/couponTexts';
import type { OrderPreviewInput } from '../form/checkSteps';
import { findAppliedCoupon, getSortedCouponList, type ListedCoupon, withKind } from '../listCoupons';
import { getOrderConfigKey, orderConfig } from '../orderConfig';
import { Container, NotApplyCouponText, Wrapper } from './CouponsModal.styles';

type ChosenCoupon = { couponCode: string; couponType: string };

export interface CouponsModalParams {
  /** Writes a coupon into the checkout form; two empty texts take it out. */
  updateCoupon: (coupon: ChosenCoupon) => void;
  refetchOrderPreview?: () => Promise<unknown>;
  /** The product's own coupon. */
  ovCoupon?: ExclusiveCoupon | null;
  /** The one in the form, with the verdict of its preview. */
  currentCoupon?: CheckoutCoupon | null;
  order: OrderPreviewInput & Pick<CouponInput, 'showAmount' | 'priceCurrency' | 'lowestPrice'>;
  isPackageMode?: boolean;
  isSubProduct?: boolean;
  bnbId?: number | string;
  parentOrderId?: string;
}

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    CouponsModal: CouponsModalParams;
  }
}

/** Lets the guest type a coupon code or choose one of their coupons. */
export function CouponsModal() {
  const params = useRouteParams('CouponsModal');
  const { updateCoupon, refetchOrderPreview, currentCoupon } = params;
  const locale = useLocale();
  const { t } = locale;
  const screen = useScreen();
  const [error, setError] = useState('');
  const [isApplying, setIsApplying] = useState(false);
  const tryCoupon = useCouponTrial(params);
  const coupons = useListedCoupons(params, tryCoupon);

  async function verify(couponCode: string): Promise<boolean> {
    const answer = await tryCoupon(couponCode).then(
      (coupon) => ({ status: coupon?.status }),
      () => null,
    );
    if (!answer || !(await screen.whenInFront())) return false;
    setError(getCouponErrorMessage(answer.status, locale));
    return answer.status === AVAILABLE_COUPON_STATUS_CODE;
  }

  const [take, isBusy] = useDeed(async (coupon: ChosenCoupon) => {
    if (coupon.couponType === COUPON_TYPE.MANUAL && !(await verify(coupon.couponCode))) return;
    setIsApplying(true);
    updateCoupon(coupon);
    await refetchOrderPreview?.().catch(() => undefined);
    screen.close();
  });

  // What the list finds out reaches the form as well, unless the guest was quicker.
  useWhenInFront(coupons.data, (found) => {
    if (isBusy) return;
    const applied = findAppliedCoupon(found.ovCoupon, currentCoupon);
    const { code: couponCode = '', couponType = '' } = applied ?? {};
    if (couponCode !== (currentCoupon?.code ?? '')) updateCoupon({ couponCode, couponType });
  });

  function choose({ code: couponCode = '', couponType = '', displayStatus }: ListedCoupon) {
    if (displayStatus === COUPON_STATUS.NORMAL) take({ couponCode, couponType });
  }

  function renderList() {
    if (isApplying || coupons.isLoading) return <DotLoading />;
    if (coupons.isError) {
      return (
        <NoResultPage
          image={require('../../../../assets/images/no_result.png')}
          title={t('alert.wording.unexpected_error')}
          onPress={coupons.refetch}
        />
      );
    }
    const list = coupons.data ? getSortedCouponList({ ...coupons.data, currentCoupon }, locale) : [];
    if (list.length === 0) {
      return (
        <NoResultPage
          image={require('../../../../assets/images/no_result.png')}
          title={t('check.coupon.title.no_coupon')}
        />
      );
    }
    return (
      <>
        {list.map((coupon) => (
          <CouponTicket key={coupon.code} coupon={coupon} isListedCoupon handleClickCoupon={() => choose(coupon)} />
        ))}
        {!findAppliedCoupon(coupons.data?.ovCoupon) && (
          <NotApplyCouponText
            testID="coupon-not-use"
            role="button"
            onPress={() => take({ couponCode: '', couponType: '' })}
          >
            {t('check.coupon.label.not_use')}
          </NotApplyCouponText>
        )}
      </>
    );
  }

  return (
    <Container testID="coupons-modal">
      <Wrapper>
        <CouponCodeBox
          error={error}
          isApplying={isBusy && !isApplying}
          disabled={isBusy}
          onEdit={() => setError('')}
          onApply={(couponCode) => take({ couponCode, couponType: COUPON_TYPE.MANUAL })}
        />
        {renderList()}
      </Wrapper>
    </Container>
  );
}

/** Asks for the order's price with a coupon, and hands back the verdict on it. */
function useCouponTrial({ order, isPackageMode, isSubProduct }: CouponsModalParams) {
  const { generatePreviewBody, fetchPreview } = orderConfig[getOrderConfigKey({ isPackageMode, isSubProduct })];
  return async (couponCode: string): Promise<CheckoutCoupon | undefined> =>
    (await fetchPreview(await generatePreviewBody({ ...order, couponCode }))).data.coupon;
}

/**
 * The member's coupons and the product's own, each with what speaks against it. A visitor has the second alone, and must
 * be able to go back to it, or to do without a typed one.
 */
function useListedCoupons(
  { order, isPackageMode, bnbId, ovCoupon }: CouponsModalParams,
  tryCoupon: ReturnType<typeof useCouponTrial>,
) {
  const memberId = useAppSelector(({ user }) => (user.isLoggedIn ? user.member?.id : undefined));

  async function fetchMemberCoupons() {
    if (memberId === undefined) return [];
    return (await api.member.fetchCoupon(memberId, generateCouponBody(order, isPackageMode, bnbId))).data.coupons;
  }

  async function verifyOwnCoupon(): Promise<CheckoutCoupon | null> {
    if (!ovCoupon) return null;
    const verdict = await tryCoupon(ovCoupon.code);
    const { endTimestamp: _, ...coupon } = ovCoupon;
    return {
      ...coupon,
      couponType: COUPON_TYPE.OV_COUPON,
      status: verdict?.status,
      type: verdict?.type ?? coupon.type,
      isApplicable: verdict !== undefined,
    };
  }

  return useQuery({
    queryKey: ['Coupon', memberId, order, bnbId],
    queryFn: async () => {
      const [memberCoupons, ownCoupon] = await Promise.all([fetchMemberCoupons(), verifyOwnCoupon()]);
      return { memberCoupons: memberCoupons.map(withKind), ovCoupon: ownCoupon };
    },
    gcTime: 0,
  });
}
