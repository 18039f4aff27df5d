import { envConfig } from '@/core/config';
import { openUrl } from '@/data/links';
import { getGroupValidDepartureDateRange } from '@/data/rules/groupAndCruise';
import { showAlert } from '@/platform/showAlert';

const UTM = { utm_source: 'test', utm_medium: 'test', utm_campaign: 'test' };

const openPath = (path: string, query: Record<string, string> = {}) => {
  const fields = new URLSearchParams(query).toString();
  open(`${envConfig.WEB_DOMAIN}${path}${fields && `?${fields}`}`);
};

function open(address: string) {
  openUrl(address).catch((error) => showAlert(String(error)));
}

/** Ways into the app as links take them. */
export const testLinks = {
  hiddenCruise: () =>
    open(`${envConfig.DEEP_LINK_SCHEME}://cruise/item/197277/?aff_id=853&coupon=${envConfig.TEST_COUPON}`),
  railPromotion: (hash: string) => openPath(`zh-tw/thsr/${hash && `#${hash}`}`),
  packageActivity: () => openPath('sport-activity/item/68983', { sortBy: 'recommend', ...UTM }),
  groupList: () =>
    openPath('group/list/region/9/', { ...getGroupValidDepartureDateRange(), sortBy: 'recommend', ...UTM }),
  cruiseList: () =>
    openPath('zh-tw/cruise/list/port/all/route/all/', {
      startDate: '2026-02-08',
      endDate: '2026-05-06',
      companyIds: '3',
      sortBy: 'priceAsc',
      page: '1',
      ...UTM,
    }),
};
