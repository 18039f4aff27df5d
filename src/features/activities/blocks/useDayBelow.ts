import { useState } from 'react';
import { useStore } from 'react-redux';

import type { RootState } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { ROUTE_NAME_MAP, useOnClose, useRouteKey, wayTo } from '@/navigation';

const PRODUCT_PAGES = new Set<string>([
  ROUTE_NAME_MAP.ACTIVITY,
  ROUTE_NAME_MAP.ACTIVITY_PACKAGE_VIEW,
  ROUTE_NAME_MAP.CRUISE_VIEW,
  ROUTE_NAME_MAP.GROUP_VIEW,
]);

/**
 * The pages of all products keep their chosen day in the search, where the pickers and the steps to checkout find it. A
 * page that was opened over another one gives it back its day.
 */
export function useDayBelow(): void {
  const key = useRouteKey();
  const store = useStore<RootState>();
  const [dayBelow] = useState(() => store.getState().search.criteria.activityStartDate);

  useOnClose(() => {
    const routes = wayTo(key).at(-1)?.navigator.routes ?? [];
    const place = routes.findIndex((route) => route.key === key);
    const isOverAnother = routes.some(({ name }, index) => index < place && PRODUCT_PAGES.has(name));
    if (isOverAnother) store.dispatch(setCriteriaByTemp({ activityStartDate: dayBelow }));
  });
}
