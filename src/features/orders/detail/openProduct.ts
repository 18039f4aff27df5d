import { getActivityScreenText } from '@/core/utils';
import type { OrderBnb } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';

type Product = Pick<OrderBnb, 'id' | 'bnbType' | 'isActivity' | 'isGroup'>;

/** Opens the page on which a booked stay or product is sold. */
export function openProduct({ id, bnbType, isActivity, isGroup = false }: Product): void {
  if (isActivity || isGroup) navigate(getActivityScreenText(bnbType), { activityId: id, isGroup });
  else navigate(ROUTE_NAME_MAP.BNB, { bnbId: id });
}
