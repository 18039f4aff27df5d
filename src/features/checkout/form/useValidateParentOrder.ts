import { useMutation } from '@tanstack/react-query';

import { api } from '@/data/http';

/** Asks whether an add-on may join an order. The answer says no more than that. */
export function useValidateParentOrder() {
  return useMutation({ mutationFn: api.order.validateParentOrder });
}
