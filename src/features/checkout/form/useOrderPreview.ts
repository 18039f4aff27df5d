import { onlineManager, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useLocale } from '@/core/locale';
import { isLost, RETRIES } from '@/data/queryClient';
import { AVAILABLE_COUPON_STATUS_CODE } from '@/data/rules/coupons';
import { getRemainingPeople } from '@/data/rules/roomDistribution';
import type { CheckRouteParams } from '../blocks/checkRouteParams';
import { getOrderConfigKey, orderConfig } from '../orderConfig';
import type { CheckFormValues } from './checkFormValues';
import type { CheckStep, OrderPreviewInput } from './checkSteps';
import type { CheckForm } from './createCheckForm';
import type { CheckFacts } from './getCheckFacts';

const TYPING_PAUSE_MS = 300;
const LONGEST_RETRY_PAUSE_MS = 5000;
/** With these pauses half a minute. */
const PATIENT_RETRIES = 8;

/**
 * The price of the order as the form stands. It is asked anew with each step, and whenever an answer changes it: a
 * coupon, who sleeps where, the subsidy, a login.
 */
export function useOrderPreview({
  form,
  facts: { isPackageMode, isSubProduct },
  params: { criteria, bnbId, roomId },
  subsidyAnswers,
  memberId,
  step,
  isReady,
  getInput,
}: {
  form: CheckForm;
  facts: CheckFacts;
  params: CheckRouteParams;
  subsidyAnswers: unknown[];
  memberId: number | undefined;
  step: CheckStep;
  /** The product is known. */
  isReady: boolean;
  getInput: () => OrderPreviewInput;
}) {
  const { locale, currency } = useLocale();
  // Another checkout of the same room has other dates and guests.
  const [checkoutId] = useState(() => Date.now());
  const queryClient = useQueryClient();
  const config = orderConfig[getOrderConfigKey({ isPackageMode, isSubProduct })];

  const queryKey = [
    config.refetchKey,
    bnbId,
    roomId,
    memberId,
    ...subsidyAnswers,
    step,
    checkoutId,
    locale,
    currency,
  ] as const;

  const hasHadPrice = useRef(false);
  const lastRetry = useRef(PATIENT_RETRIES);
  const preview = useQuery({
    queryKey,
    queryFn: async () => {
      const { couponType } = form.getValues();
      const { data } = await config.fetchPreview(await config.generatePreviewBody(getInput()));
      hasHadPrice.current = true;
      // No coupon may come as an empty list, which has no verdict.
      const coupon = data.coupon && { status: AVAILABLE_COUPON_STATUS_CODE, ...data.coupon };
      return { ...data, coupon, askedCouponType: couponType };
    },
    enabled: isReady,
    // A price that can't be had ends the checkout, with all that was typed. So once there was one, the next is waited for:
    // as long as the phone has no network, and for a while when it only seems to have one, as after waking up.
    retry: (failureCount, error) => {
      if (!isLost(error)) return false;
      if (!hasHadPrice.current) return failureCount < RETRIES;
      if (failureCount === 0 || !onlineManager.isOnline()) lastRetry.current = failureCount + PATIENT_RETRIES;
      return failureCount < lastRetry.current;
    },
    retryDelay: (failureCount) => Math.min(1000 * 2 ** failureCount, LONGEST_RETRY_PAUSE_MS),
    // Only the answer to the latest question may become an order.
    gcTime: 0,
  });

  const typingPause = useRef<ReturnType<typeof setTimeout>>(undefined);

  async function refetchOrderPreview() {
    clearTimeout(typingPause.current);
    // A refetch replaces a running request, except the first: that one it would join, with the guests of before.
    await queryClient.cancelQueries({ queryKey, predicate: ({ state }) => state.data === undefined });
    await preview.refetch();
  }

  const askAgain = useEffectEvent(() => {
    if (isReady) refetchOrderPreview();
  });
  // The form takes every distribution whose heads add up, so each of them needs its price.
  const doHeadsAddUp = useEffectEvent(({ orderRoom }: CheckFormValues) => {
    const { adult = 0, child = [] } = criteria;
    return getRemainingPeople(adult, child.map(String), orderRoom).total === 0;
  });
  useEffect(() => {
    const stop = form.store.subscribe(({ values }, { values: before }) => {
      if (values.orderRoom !== before.orderRoom && doHeadsAddUp(values)) askAgain();
      if (values.couponCode !== before.couponCode) {
        clearTimeout(typingPause.current);
        typingPause.current = setTimeout(() => askAgain(), TYPING_PAUSE_MS);
      }
    });
    return () => {
      clearTimeout(typingPause.current);
      stop();
    };
  }, [form]);

  return { preview, refetchOrderPreview };
}
