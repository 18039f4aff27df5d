import { useEffect } from 'react';

import { BNB_TYPE } from '@/core/utils';
import type { TrackingObject } from '@/data/links';
import { AUTO_TOOLTIP_DELAY, HUMAN_TOUCH_PAGE_TYPE } from '@/data/rules/customerService';
import { useTHSRBnbListFilterStore } from '@/data/store/useTHSRBnbListFilterStore';
import { HumanTouchActionButton } from '@/features/product/blocks/HumanTouchActionButton';
import { isRouteOpen, ROUTE_NAME_MAP } from '@/navigation';
import { FilterSection } from '../FilterSection';
import { ListSection } from '../ListSection';
import { Screen } from './THSRBnbList.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    /** The city stands in the list's filters, where a link has put it. */
    THSRBnbList: { trackingObject?: TrackingObject };
  }
}

/** The stays of Taiwan that are sold with rail tickets. */
export function THSRBnbList() {
  // The next visit starts with the whole country again. A list below an open booking shares the filters and keeps them.
  useEffect(
    () => () => {
      if (!isRouteOpen(ROUTE_NAME_MAP.THSR_BNB_LIST)) useTHSRBnbListFilterStore.getState().resetStore();
    },
    [],
  );

  return (
    <Screen>
      <FilterSection />
      <ListSection />
      <HumanTouchActionButton
        pageType={HUMAN_TOUCH_PAGE_TYPE.LIST}
        bnbTypeId={BNB_TYPE.THSR_BNB}
        autoTooltipDelay={AUTO_TOOLTIP_DELAY.LIST_PAGE}
      />
    </Screen>
  );
}
