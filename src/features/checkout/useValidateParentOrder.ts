import { useMutation } from '@tanstack/react-query';

import { api } from '@/data/http';

/** Asks whether an add-on may join the order: it succeeds or fails, the answer says no more. */
export function useValidateParentOrder() {
  return useMutation({
    mutationFn: ({ email, parentOrderId, bnbId }: { email: string; parentOrderId: string; bnbId: number | string }) =>
      api.order.validateParentOrder({ email, parentOrderId, bnbId }),
  });
}
