import { OvLocale } from '@/core/locale';
import { TrackingStorage, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE } from '@/core/utils';
import { segmentation } from '@/platform/segmentation';
import { sendActivityCustomEvent, sendActivityStandardEvent, sendActivityZuRivivere } from './activityViewReports';

const japan = { id: 2, name: '日本', secName: 'Japan' };
const product = {
  id: 7001,
  name: 'Snow and sea',
  type: { id: BNB_TYPE.GROUP, name: '跟團旅遊', nameEn: 'Group tour' },
  hostId: 9,
  activityDays: 5,
  address: { country: japan, city: japan },
  regions: [{ name: 'Hokkaido', pois: [{ name: 'Otaru' }, { name: 'Biei' }] }, { name: 'Tokyo' }],
};
const activity = { ...product, type: { id: BNB_TYPE.SKI, name: '滑雪', nameEn: 'Ski' }, instantBooking: true };

let events: jest.SpyInstance;
let segments: jest.SpyInstance;
beforeEach(() => {
  OvLocale.init({ locale: 'zh-tw' });
  events = jest.spyOn(ZuRivivere, 'logEvent').mockReturnValue(undefined as never);
  segments = jest.spyOn(segmentation, 'trackEvent').mockReturnValue(undefined as never);
  jest.spyOn(TrackingStorage, 'getAll').mockResolvedValue({ aff_id: '123', DPL: '' });
});
afterEach(() => jest.restoreAllMocks());

test.each([
  [
    'a tour on the day of its link',
    { data: product, criteria: { adult: 0, child: [3, 7] }, urlActivityStartDate: '2025-06-01' },
    'View_View_Page_GIT',
    { people: 3, checkin_date: '2025-06-01', git_region: 'Hokkaido,Tokyo', git_poi: 'Otaru,Biei' },
  ],
  [
    'an activity on the chosen day',
    { data: activity, criteria: { activityStartDate: '2025-05-20' }, urlActivityStartDate: '2025-06-01' },
    'View_View_Page_Activity',
    { people: 1, checkin_date: '2025-05-20', checkin_week: '2025-21', country: 'Japan', is_instant: 1 },
  ],
  [
    'an activity without a day',
    { data: activity, criteria: {} },
    'View_View_Page_Activity',
    { checkin_date: null, checkin_week: null },
  ],
])('analytics hear of %s', (_, view, name, fields) => {
  sendActivityZuRivivere(view);
  expect(events).toHaveBeenCalledWith(name, expect.objectContaining(fields));
});

test('the segmentation service hears of the product and then of the visit', async () => {
  const view = { data: activity, criteria: {} };
  sendActivityStandardEvent(view);
  sendActivityCustomEvent(view);
  await Promise.resolve();
  const place = { location: expect.stringMatching(/:\/\/activity\/7001$/), locationTitle: 'Activity view page' };
  expect(segments).toHaveBeenNthCalledWith(
    1,
    expect.objectContaining({ ...place, items: [{ id: 7001, name: 'Snow and sea' }] }),
  );
  expect(segments).toHaveBeenNthCalledWith(2, expect.objectContaining({ ...place, name: 'View_View_Page_Activity' }));
  expect(JSON.parse(segments.mock.lastCall?.[0].data)).toEqual({
    locale: 'zh-tw',
    aff_id: 123,
    city: 'Japan',
    country: 'Japan',
    bnb_id: 7001,
    bnb_type: 'Ski',
    checkin_date: null,
    checkout_date: null,
    people: 1,
    DPL: 'false',
  });
});
