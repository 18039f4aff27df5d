import { onlineManager } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useLocale } from '@/core/locale';
import { getErrorCode, type OrderPreview } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { isLost } from '@/data/queryClient';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { loginWithToken } from '@/data/store/user';
import { navigate, ROUTE_NAME_MAP, useDeed, useScreen } from '@/navigation';
import type { CheckRouteParams } from '../blocks/checkRouteParams';
import type { CheckFormValues } from './checkFormValues';
import type { CheckStep } from './checkSteps';
import type { CheckForm } from './createCheckForm';
import { getUpsellingErrorMessage } from './orderFailures';
import type { CheckAlerts } from './useCheckAlert';
import type { useCreateOrder } from './useCreateOrder';
import { useValidateParentOrder } from './useValidateParentOrder';

/** What happens once a step's answers are right. */
export function useStepSubmit({
  form,
  step,
  isSubProduct,
  params: { bnbId, parentOrderId: knownParentOrderId },
  orderPreview,
  createOrder,
  alerts: { showNotice, showDeadEnd },
}: {
  form: CheckForm;
  step: CheckStep;
  isSubProduct: boolean;
  params: CheckRouteParams;
  /** Missing while a new price is on its way: the old one is not what the guest agrees to. */
  orderPreview: OrderPreview | undefined;
  createOrder: ReturnType<typeof useCreateOrder>;
  alerts: CheckAlerts;
}) {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const { isLoggedIn, token: memberToken, loginType } = useAppSelector(({ user }) => user);
  const screen = useScreen();
  const parentOrder = useValidateParentOrder();

  function refuseParentOrder(error: Error) {
    const code = getErrorCode(error);
    // A request that got lost says nothing about the order.
    if (code === undefined || isLost(error)) {
      showNotice(t('alert.wording.headsup'), t('alert.wording.unexpected_error'));
      return;
    }
    if (knownParentOrderId) {
      // It may be cancelled already, and its page is to say so.
      markOrdersStale();
      const { title, message, positiveButtonText } = getUpsellingErrorMessage(code);
      showDeadEnd(t(title), t(message), t(positiveButtonText));
      return;
    }
    form.refuseField('parentOrderId', t('check_upselling_invalid_err'));
  }

  function openCheckinInfo() {
    navigate(ROUTE_NAME_MAP.CHECKIN_INFO);
    form.clearTouched();
  }

  async function finishPersonalInfo({ email, parentOrderId = '' }: CheckFormValues) {
    if (isSubProduct) {
      const refusal = await parentOrder.mutateAsync({ email, parentOrderId, bnbId: bnbId! }).then(
        () => null,
        (error: Error) => error,
      );
      if (!(await screen.whenInFront())) return;
      if (refusal) refuseParentOrder(refusal);
      else openCheckinInfo();
      return;
    }
    if (isLoggedIn && memberToken) dispatch(loginWithToken({ token: memberToken, loginType }));
    openCheckinInfo();
  }

  async function placeOrder(values: CheckFormValues) {
    if (!orderPreview) return;
    // An order that gets lost ends the checkout, for it may have been made. Without a network none goes out.
    if (!onlineManager.isOnline()) showNotice(t('alert.wording.headsup'), t('error_msg.title.no_internet_connection'));
    else if (orderPreview.token) await createOrder(values, orderPreview);
    else showNotice(t('check.alert.title_zero_paid'), t('check.alert_zero_paid'));
  }

  const [submitStep, isSubmitting] = useDeed(step === 'personalInfo' ? finishPersonalInfo : placeOrder);
  const submit = useEffectEvent(submitStep);
  useEffect(() => form.setSubmit((values) => submit(values)), [form]);

  return { isSubmitting };
}
