import { navigate, ROUTE_NAME_MAP } from '@/navigation';

type Property = { id?: number; isActivity?: boolean; isGroup?: boolean };

/** Opens the page of what the tickets are added to. */
export function openProperty({ id, isActivity, isGroup }: Property): void {
  if (isActivity || isGroup) navigate(ROUTE_NAME_MAP.ACTIVITY, { activityId: id, isGroup });
  else navigate(ROUTE_NAME_MAP.BNB, { bnbId: id });
}
