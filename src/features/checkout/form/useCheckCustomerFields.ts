import { useQuery } from '@tanstack/react-query';

import { api } from '@/data/http';

/** What the product's supplier asks at checkout. */
export function useCheckCustomerFields({
  bnbId,
  isCheckCustomer,
}: {
  bnbId?: number | string;
  isCheckCustomer: boolean;
}) {
  return useQuery({
    queryKey: ['checkCustomerFields', bnbId],
    queryFn: async () => (await api.bnb.fetchBnbCheckCustomerFields(bnbId!)).data,
    enabled: !!bnbId && isCheckCustomer,
  });
}
