import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { useCountries } from '@/data/queries/useCountries';
import { useAppSelector } from '@/data/store';
import { normalizeBnb } from '@/data/store/bnb';
import { useMemberOrder } from '@/features/orders/blocks/memberOrder';
import { parseItinerary, parseMemberOrder, type ThsrUpsellingInfo } from './checkRecords';

export type THSRUpsellingCheckParams = { orderId: string; title?: string; thsrUpsellingInfo: ThsrUpsellingInfo };

/** All that the checkout needs to know before it can ask for a price. */
export function useTHSRUpsellingCheckData({ orderId, thsrUpsellingInfo }: THSRUpsellingCheckParams) {
  // A page above may switch the language. Without the stay the form would be gone, with all that was typed.
  const [{ locale }] = useState(useLocale());
  const member = useAppSelector(({ user }) => user.member);
  const countries = useCountries();
  const order = useMemberOrder(orderId, { isKnown: true });
  const bnbId = order.data?.bnb.id;
  const stay = useQuery({
    queryKey: ['Bnb', bnbId, locale],
    queryFn: async () => normalizeBnb((await api.tsBnb.fetchBnb(bnbId!, { locale })).data),
    enabled: bnbId !== undefined,
  });

  const { itinerary } = thsrUpsellingInfo ?? {};
  const hasTrip = Boolean(itinerary?.outbound ?? itinerary?.inbound);
  const data =
    stay.data && order.data && member && hasTrip
      ? {
          bnb: stay.data,
          member,
          memberOrder: parseMemberOrder(orderId, order.data),
          itinerary: parseItinerary(itinerary),
          countries,
        }
      : undefined;
  return { data, error: order.error ?? stay.error, isImpossible: !hasTrip || !member };
}
