import { generateCancelBody } from '@/data/builders/orderBodies';
import { api, type CancelPreview } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { asMember } from '@/data/memberToken';
import { askAgain } from '@/data/queryClient';
import { useAppSelector } from '@/data/store';
import { useAppLoading } from '@/data/useAppLoading';
import { type CancelFormValues, needsAccount } from './cancelForm';

/** Cancels an order, and answers whether that was done. */
export function useCancelOrder(orderId: string) {
  const appLoading = useAppLoading();
  const token = useAppSelector(({ user }) => user.token);

  return async (preview: CancelPreview, values: CancelFormValues): Promise<boolean> => {
    appLoading.raise();
    const body = generateCancelBody({
      ...preview,
      ...values,
      cancelStatus: Number(values.cancelStatus),
      refundRate: needsAccount(preview) ? preview.refundRate : 0,
    });
    const isCanceled = await api.member.cancelOrder(orderId, body, asMember(token)).then(
      () => true,
      () => false,
    );
    appLoading.lower();

    // Also after a failure: an answer that got lost may have cancelled the order.
    markOrdersStale();
    // The fee may have risen since the form was opened.
    if (!isCanceled) askAgain(['CancelPreview']);
    return isCanceled;
  };
}
