/*
 * Registers with the form what a valid step does next. The personal info step opens the check-in
 * screen, for an add-on only after the server has accepted its parent order; the other step sends
 * the order for the current price. The caller gets back only whether one of the two requests is
 * running.
 */
import { useMutation } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import { useLocale } from '@/core/locale';
import { api, getErrorCode, type OrderPreview } from '@/data/http';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { loginWithToken } from '@/data/store/user';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import type { CheckFormValues } from './blocks/checkFormValues';
import type { CheckRouteParams } from './blocks/checkRouteParams';
import type { CheckStep } from './blocks/checkSteps';
import { getUpsellingErrorMessage } from './blocks/couponTexts';
import type { CheckForm } from './blocks/createCheckForm';
import type { CheckAlerts } from './useCheckAlert';
import type { useCreateOrder } from './useCreateOrder';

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
  // A price becomes one order, whatever is pressed while the payment screen slides in.
  const [sentTokens] = useState(() => new Set<string>());
  // The answer says no more than that the add-on may join the order.
  const parentOrder = useMutation({ mutationFn: api.order.validateParentOrder });

  // An order number that came with the route can't be corrected here, so its refusal ends in an
  // alert. One that the guest typed is refused at its field, where it can be changed.
  function refuseParentOrder(error: unknown) {
    if (knownParentOrderId) {
      const { title, message, positiveButtonText } = getUpsellingErrorMessage(String(getErrorCode(error)));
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
      // Both outcomes are handled in one `then`, so a refusal doesn't reject the submit, and an
      // error thrown while opening the next screen isn't taken for a refusal.
      await parentOrder.mutateAsync({ email, parentOrderId, bnbId: bnbId! }).then(openCheckinInfo, refuseParentOrder);
      return;
    }
    if (isLoggedIn && memberToken) dispatch(loginWithToken({ token: memberToken, loginType }));
    openCheckinInfo();
  }

  async function placeOrder(values: CheckFormValues) {
    // Without a preview the press does nothing, not even show a notice.
    if (!orderPreview) return;
    const { token } = orderPreview;
    if (!token) {
      showNotice(t('check.alert.title_zero_paid'), t('check.alert_zero_paid'));
      return;
    }
    // The token is noted before the request starts, so a second press during the wait stops here.
    // It stays noted after a failure too: another attempt needs a preview with another token.
    if (sentTokens.has(token)) return;
    sentTokens.add(token);
    // The rejection ends here, so the form's submit resolves even when the order fails.
    await createOrder.mutateAsync({ values, orderPreview }).catch(() => undefined);
  }

  // An effect event sees the latest step, preview and login. A plain closure in the effect below
  // would keep those of the render in which the form was registered.
  const submit = useEffectEvent((values: CheckFormValues) =>
    step === 'personalInfo' ? finishPersonalInfo(values) : placeOrder(values),
  );
  // What `setSubmit` returns is handed to React as the effect's cleanup.
  useEffect(() => form.setSubmit((values) => submit(values)), [form]);

  return { isSubmitting: createOrder.isPending || parentOrder.isPending };
}
