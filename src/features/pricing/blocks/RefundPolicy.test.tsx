/*
 * Checks which actions RefundPolicy offers and when. The tests share one order, one onCancelPress
 * mock and the `draw` helper, which turns both buttons on and lets a test override single props.
 * The clock is faked, because whether an order can still be cancelled depends on the current time.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { OvLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import { RefundPolicy, type RefundPolicyProps } from './RefundPolicy';

jest.mock('@/navigation', () => ({ useIsFocused: () => true, navigate: jest.fn(), ROUTE_NAME_MAP: {} }));

beforeEach(() => {
  // This is 13:00 on 7 May in Tokyo, so the shared order starts out within its check-in day.
  jest.useFakeTimers({ now: Date.parse('2031-05-07T04:00:00Z') });
  OvLocale.init({ locale: 'en-us' });
});
afterEach(() => jest.useRealTimers());

const order = {
  orderStatus: 'success',
  checkInDate: '2031-05-07',
  refundPolicyRules: [],
  bnb: { timezone: 'Asia/Tokyo' },
};
const cancelButton = () => screen.queryByTestId('refund-policy-cancel-order-btn');
/**
 * Shared by the whole module and not reset between tests, so a test that counts calls has to clear
 * it first.
 */
const onCancelPress = jest.fn();
const draw = (props: Partial<RefundPolicyProps> = {}) => (
  <RefundPolicy order={order} showCancelButton showContactButton onCancelPress={onCancelPress} {...props} />
);

test('an order can be cancelled until its check-in day is over at the property', async () => {
  const { rerender } = await render(draw());
  expect(cancelButton()).not.toBeNull();
  // Tokyo is nine hours ahead of UTC, so this is 00:00 on 8 May there, although it is still 7 May
  // in UTC.
  jest.setSystemTime(Date.parse('2031-05-07T15:00:00Z'));
  // Moving the clock doesn't cause a render, so the same props are drawn again to have the time
  // read anew.
  await rerender(draw());
  expect(cancelButton()).toBeNull();
});

test.each([
  ['a group tour', { isGroup: true }],
  ['a cruise', { bnbTypeId: BNB_TYPE.CRUISE_PACKAGE }],
])('%s is cancelled by customer service', async (_, product) => {
  await render(draw(product));
  expect(screen.getByTestId('refund-policy-cruise-description')).toBeTruthy();
  expect(screen.getByTestId('refund-policy-contact-us-btn')).toBeTruthy();
  // The button is missing even though `draw` asks for it and the day isn't over.
  expect(cancelButton()).toBeNull();
});

test('nights that are never refunded are named beside the steps', async () => {
  const partlyKept = {
    ...order,
    refundPolicyRules: [{ rate: 1, startTimestamp: Date.parse('2031-05-08') / 1000 }],
    nonrefundableDateRanges: [{ startDate: '2031-05-08', endDate: '2031-05-09' }],
  };
  const { rerender } = await render(draw({ order: partlyKept }));
  expect(screen.getByText(/2031\/05\/08 ~ 2031\/05\/09/)).toBeTruthy();
  expect(screen.getByText('Other dates: 100% refund')).toBeTruthy();
  // Without the timeline RefundPolicy hands on an empty list of dates, so the range must disappear
  // although the order still has it.
  await rerender(draw({ order: partlyKept, showTimeLine: false }));
  expect(screen.queryByText(/2031\/05\/08/)).toBeNull();
});

test('a guest is asked before the rail tickets of the order go with it', async () => {
  onCancelPress.mockClear();
  const leg = { limit: 2, used: 1, remaining: 1 };
  await render(draw({ upselling: { [BNB_TYPE.THSR_UPSELLING]: [{ id: 1, name: '', image: '', outbound: leg }] } }));
  await fireEvent.press(cancelButton()!);
  // The first press may only open the question; the callback has to wait for the confirmation.
  expect(onCancelPress).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText(OvLocale.t('member_page_traveler_info_page_alert_delete_btn_confirm')));
  expect(onCancelPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(OvLocale.t('member.cancel_order_with_add_ons'))).toBeNull();
});
