import { getMaxCounts, isTicketMissing } from './ticketCounts';
import { getReturnDates } from './travelDates';

const none = { adult: 0, child: 0, senior: 0, disabled: 0, freeChild: 0 };
const family = { adult: 1, child: 2, childNotOccupyBed: 1 };
const couple = { adult: 2, child: 0, childNotOccupyBed: 0 };

test.each([
  [
    'a couple with one ticket',
    couple,
    { adult: 1 },
    { adult: 2, senior: 1, disabled: 1, child: 0, freeChild: 0 },
    true,
  ],
  ['a couple with two', couple, { adult: 1, senior: 1 }, { adult: 1, senior: 1, disabled: 0 }, false],
  ['a family whose children have nothing yet', family, { adult: 1 }, { child: 3, freeChild: 2 }, true],
  ['a family with two free children', family, { adult: 1, freeChild: 2 }, { child: 1, freeChild: 2 }, true],
  ['a family with two child tickets', family, { adult: 1, child: 2, freeChild: 1 }, { child: 2, freeChild: 1 }, false],
])('tickets that can be chosen for %s', (_, people, chosen, most, isMissing) => {
  const counts = { ...none, ...chosen };
  expect(getMaxCounts(counts, people)).toMatchObject(most);
  expect(isTicketMissing(counts, people)).toBe(isMissing);
});

describe('the days of the way back', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2031-03-01T04:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['are eight, from the check-out on', '2031-03-10', 8, '2031-03-17'],
    ['end where trains can no longer be booked', '2031-03-28', 2, '2031-03-29'],
    ['are the check-out alone when that is too far ahead', '2031-03-31', 1, '2031-03-31'],
  ])('%s', (_, checkOut, count, last) => {
    const dates = getReturnDates(checkOut);
    expect([dates[0], dates.length, dates.at(-1)]).toEqual([checkOut, count, last]);
  });
});
