import { useRef } from 'react';

import { generateCancelBody } from '@/data/builders/orderBodies';
import { api, type CancelPreview } from '@/data/http';
import { markOrdersStale } from '@/data/markOrdersStale';
import { asMember } from '@/data/memberToken';
import { useAppSelector } from '@/data/store';
import { useAppLoading } from '@/data/useAppLoading';
import { type CancelFormValues, needsAccount } from './cancelForm';

/** Cancels an order, once however often it is pressed, and answers whether that was done. */
export function useCancelOrder(orderId: string) {
  const appLoading = useAppLoading();
  const token = useAppSelector(({ user }) => user.token);
  // Two presses may come before the screen is drawn again.
  const isSending = useRef(false);

  return async (preview: CancelPreview, values: CancelFormValues): Promise<'done' | 'failed' | 'running'> => {
    if (isSending.current) return 'running';
    isSending.current = true;
    appLoading.raise();
    const body = generateCancelBody({
      ...preview,
      ...values,
      cancelStatus: Number(values.cancelStatus),
      refundRate: needsAccount(preview) ? preview.refundRate : 0,
    });
    const outcome = await api.member.cancelOrder(orderId, body, asMember(token)).then(
      () => 'done' as const,
      () => 'failed' as const,
    );
    if (outcome === 'failed') isSending.current = false;
    appLoading.lower();

    // Also after a failure: an answer that got lost may have cancelled the order.
    markOrdersStale();
    return outcome;
  };
}
