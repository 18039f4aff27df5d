import { useLocale } from '@/core/locale';
import { LINE_TO_MAAC_MAP } from '@/data/rules/customerService';
import { ROUTE_NAME_MAP } from '@/navigation';

/** The folder of a route on the web site, and the parameter that names the page in it. */
const WEB_PAGES: Record<string, { folder: string; parameter?: string }> = {
  [ROUTE_NAME_MAP.PACKAGE]: { folder: 'package', parameter: 'type' },
  [ROUTE_NAME_MAP.JOURNEY]: { folder: 'journey', parameter: 'type' },
  [ROUTE_NAME_MAP.SPECIAL]: { folder: 'special', parameter: 'id' },
  [ROUTE_NAME_MAP.CRUISE_INDEX]: { folder: 'cruise' },
};

/** Where the web site has the page of a route. */
export function useRoutePath(route: string, params: object | undefined): string {
  const { locale } = useLocale();
  const { folder, parameter = '' } = WEB_PAGES[route] ?? {};
  const name = (params as Record<string, string> | undefined)?.[parameter];
  return ['', locale, folder, name].filter((part) => part !== undefined).join('/');
}

/** The LINE chat of a web page, if it has one of its own. */
export const getMaacByPathname = (pathname: string) => LINE_TO_MAAC_MAP.get(pathname.replace(/\/?$/, '/'));
