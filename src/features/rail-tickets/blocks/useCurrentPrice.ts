import { useMutation } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { api } from '@/data/http';

/**
 * The estimated total of a rail booking: asked for by the guest, and forgotten (`setCurrentPrice(null)`) with every
 * change of what it was asked for.
 */
export function useCurrentPrice(onError: (error: unknown) => void, requestPrice = api.thsr.postOrderTHSRPrice) {
  const [currentPrice, setPrice] = useState<number | null>(null);
  const { mutateAsync, isPending } = useMutation({ mutationFn: requestPrice });
  // Counts the changes: a price that was asked for before the last one is for other tickets.
  const changes = useRef(0);

  function setCurrentPrice(price: number | null) {
    changes.current += 1;
    setPrice(price);
  }

  function mutateEstimatedPrice(body: Parameters<typeof requestPrice>[0]) {
    const asked = changes.current;
    return mutateAsync(body).then(({ data: { price } }) => {
      if (changes.current !== asked) return;
      setPrice(price);
      ZuRivivere.logEvent(TRACKING_EVENT.THSR_PRE_CHECK_CALCULATE_TOTAL_PRICE, { total_price: price });
    }, onError);
  }

  return { currentPrice, mutateEstimatedPrice, setCurrentPrice, isPriceLoading: isPending };
}
