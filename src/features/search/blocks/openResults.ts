import type { DestinationItem } from '@/data/store/search';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';

/** A search for a single stay leads to its page. */
export function openStay(stay: DestinationItem | null | undefined, isFromProperty = false) {
  openMainScreen(ROUTE_NAME_MAP.BNB, {
    bnbId: Number.parseInt(String(stay?.identifier), 10) || 0,
    bnbName: stay?.zh_tw_name ?? '',
    fromSearch: true,
    isFromProperty,
  });
}

/** Empty parameters: a list that a link had opened now follows the committed search. */
export function openStays(isOnMap = false) {
  openMainScreen(isOnMap ? ROUTE_NAME_MAP.MAP_LIST : ROUTE_NAME_MAP.BNB_LIST, {});
}

/** What the property page gives its pickers, to get it back when they return to it. */
export interface PropertyPageParams {
  /** Returns to the page instead of the screen before. */
  dismissModal?: boolean;
  mainTitle?: string;
  tagCode?: string;
}

export function openPropertyPage({ dismissModal, mainTitle = '', tagCode = '' }: PropertyPageParams) {
  openMainScreen(ROUTE_NAME_MAP.PROPERTY_PAGE, { mainTitle, dismissModal, tagString: tagCode });
}

type MainScreen = 'Bnb' | 'BnbList' | 'MapList' | 'PropertyPage';

function openMainScreen(screen: MainScreen, params: Record<string, unknown>) {
  navigate(ROUTE_NAME_MAP.APP_STACK, {
    screen: ROUTE_NAME_MAP.MAIN_STACK,
    params: { screen, params },
  } as never);
}
