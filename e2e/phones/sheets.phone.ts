/*
 * Opens a set of sheets on a tablet 820 points wide and collects the widths in them that exceed
 * what a sheet has room for. Each entry of SHEETS is a route with the params that fill it, and
 * each sheet is left before the next opens. The widths are kept by route, so a failure names the
 * sheet and the numbers.
 */
import type { TestInstance } from 'test-renderer';

import { onPhones, os } from './phone.ts';

const PICTURES = { lg: ['/picture.svg', '/another.svg'] };
const SHEETS = {
  AdvancedSearch: {},
  AvailableDatesModal: { dates: ['2031-05-09'] },
  QuickViewJourney: { journey: { overview: { photoUrl: '/picture.svg' } } },
  PaidItem: { paidItem: { images: PICTURES, descriptionList: { drink: '<img src="/picture.svg">' } } },
  ActivityInfo: { paidItems: [{ id: 1, name: 'Map', images: PICTURES }], timezone: 'Asia/Taipei' },
  DailyInformation: { daily: [{ photoUrl: '/picture.svg' }], initialTab: 'DAY 1' },
};
const WINDOW = { width: 820, height: 1180, scale: 2, fontScale: 1 };
// Each view here is told that it is 390 wide. A calendar takes some points more, for columns of whole pixels.
const WIDEST = 400;

const withInner = (view: TestInstance | string): TestInstance[] =>
  typeof view === 'string' ? [] : [view, ...view.children.flatMap(withInner)];

onPhones('a sheet on a tablet holds all it shows, although the window is wider', async (phone) => {
  const { Dimensions, StyleSheet } = require('react-native');
  // Set before the start, so that the first drawing already sees a tablet.
  Dimensions.set({ window: WINDOW, screen: WINDOW });
  const device = require('expo-device');
  device.deviceType = device.DeviceType.TABLET;
  await phone.start();

  const tooWide: Record<string, number[]> = {};
  for (const [route, params] of Object.entries(SHEETS)) {
    require('@/navigation').navigate(route, params);
    await phone.reach(route);
    const sheet = phone.all({ type: os === 'ios' ? 'RNSModalScreen' : 'RNSScreen' }).at(-1)!;
    const widths = withInner(sheet)
      // These keep the style of their first frame here.
      .filter(({ props }) => !props.jestAnimatedStyle)
      .map(({ props }) => StyleSheet.flatten(props.style)?.width);
    // Only numbers can count here: a missing width or one such as '100%' compares as false.
    tooWide[route] = widths.filter((width) => width > WIDEST);
    phone.back();
  }
  expect(tooWide).toEqual(Object.fromEntries(Object.keys(SHEETS).map((route) => [route, []])));
});
