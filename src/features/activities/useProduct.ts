import { getBnbTypeFlags } from '@/core/utils';
import { useActivity, useCruise, useGroup } from '@/data/queries/useProductRecord';
import { useBnbType } from './useBnbType';

/** The product of an id, read as the kind that it is. */
export function useProduct(id: number | string | undefined) {
  // A product never changes its kind.
  const { data: kind } = useBnbType({ id, options: { staleTime: Number.POSITIVE_INFINITY } });
  const { isGroup, isCruise } = getBnbTypeFlags(kind?.type);
  const group = useGroup({ id, enabled: isGroup });
  const cruise = useCruise({ id, enabled: isCruise });
  const activity = useActivity({ id, enabled: !!kind && !isGroup && !isCruise });
  const query = isGroup ? group : isCruise ? cruise : activity;
  return { isGroup, isCruise, product: query.data, query };
}
