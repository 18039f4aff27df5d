import { getAddOnChoices, getFirstAddOnType, getRemaining, getTravelDates } from './addOnRules';

// 20:59 in Taipei.
const BEFORE_DEADLINE = '2031-05-02T12:59:00Z';
const AT_DEADLINE = '2031-05-02T13:00:00Z';
const FREE = { inbound: 2, outbound: 2 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const FAR = 'order_list_THSR_upselling_29days_limit';
const LATE = 'order_list_THSR_upselling_4days_limit';
const LONG = 'precheck_block_add_on_round_trip_note';

test.each([
  ['a weekend next week', BEFORE_DEADLINE, '2031-05-10', '2031-05-12', FREE, ['', '', '']],
  ['five nights', BEFORE_DEADLINE, '2031-05-10', '2031-05-15', FREE, ['', '', `x ${LONG}`]],
  ['tomorrow, before 21:00', BEFORE_DEADLINE, '2031-05-03', '2031-05-05', FREE, ['', '', '']],
  ['tomorrow, at 21:00', AT_DEADLINE, '2031-05-03', '2031-05-05', FREE, [`x ${LATE}`, '', `x ${LATE}`]],
  ['beyond the railway’s window', BEFORE_DEADLINE, '2031-05-30', '2031-05-31', FREE, ['', `x ${FAR}`, `x ${FAR}`]],
  ['no way back left', BEFORE_DEADLINE, '2031-05-10', '2031-05-12', { inbound: 0, outbound: 1 }, ['', 'x', 'x']],
])('what can be added for %s', (_, now, checkIn, checkOut, limit, expected) => {
  jest.setSystemTime(new Date(now));
  const choices = getAddOnChoices({ checkIn, checkOut }, limit);
  expect(choices.map(({ isDisabled, warning = '' }) => `${isDisabled ? 'x' : ''} ${warning}`.trim())).toEqual(expected);
});

test.each([
  ['inbound', ['2031-05-07', '2031-05-08', '2031-05-09', '2031-05-10', '2031-05-11']],
  // Four days after the check-in at the latest.
  ['roundTrip', ['2031-05-07', '2031-05-08', '2031-05-09']],
] as const)('days of travel for %s', (type, inbound) => {
  jest.setSystemTime(new Date(AT_DEADLINE));
  // Tomorrow is too late already.
  expect(getTravelDates({ checkIn: '2031-05-05', checkOut: '2031-05-07' }, type)).toEqual({
    outbound: ['2031-05-04', '2031-05-05'],
    inbound,
  });
});

test('tickets left and the direction that needs no choice', () => {
  const counts = { adult: 2, child: 0, senior: 0, disabled: 0 };
  expect(getRemaining(counts, 'outbound', { inbound: 2, outbound: 3 })).toBe(1);
  expect(getRemaining(counts, 'roundTrip', { inbound: 2, outbound: 3 })).toBe(0);
  expect([FREE, { inbound: 0, outbound: 0 }, { inbound: 1, outbound: 0 }].map(getFirstAddOnType)).toEqual([
    undefined,
    'outbound',
    'inbound',
  ]);
});
