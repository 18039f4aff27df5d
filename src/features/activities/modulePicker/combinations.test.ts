/*
 * Tests the pure rules of the module picker: which chips are offered, which combination the
 * choices denote, what a tap does and what a price request holds. Most cases share one small set
 * of combinations, written as a list of options with one place for each module.
 */
import { OPTION_SELECTION_STATUS, TICKET_TYPE } from '@/data/rules/packageTickets';
import { getCurrentCombination, isOptionAvailable, preparePriceRequest, toggleOption } from './combinations';
import type { SelectionSlot } from './usePackageModuleStore';

/**
 * Both are decisions about a slot but differ in matching: an open slot agrees with any option,
 * while none agrees only with a combination that leaves the module out.
 */
const { NOT_SELECTED: open, NO_PURCHASE: none } = OPTION_SELECTION_STATUS;

// Two tours, x and y, with a lunch p or q. Tour x can go without lunch.
const COMBINATIONS = [
  { combinationOptionId: 'x-p', moduleOptionIds: ['x', 'p'] },
  { combinationOptionId: 'x', moduleOptionIds: ['x', null] },
  { combinationOptionId: 'y-q', moduleOptionIds: ['y', 'q'] },
  { combinationOptionId: 'same as the first', moduleOptionIds: ['x', 'p'] },
];
const LISTS = COMBINATIONS.map(({ moduleOptionIds }) => moduleOptionIds);
/**
 * Each chip is a value and the index of its module. The expected lists below follow this order.
 */
const CHIPS: [SelectionSlot, number][] = [
  ['x', 0],
  ['y', 0],
  ['p', 1],
  ['q', 1],
  [none, 1],
];

// With x chosen, q drops out because its only list starts with y, yet y stays: a module's own slot
// is ignored, so the guest can switch tours. The choice x and p fits two combinations, and the
// first one wins.
test.each<[string, SelectionSlot[], SelectionSlot[], string | undefined]>([
  ['nothing', [open, open], ['x', 'y', 'p', 'q', none], undefined],
  ['a tour', ['x', open], ['x', 'y', 'p', none], undefined],
  ['a tour and its lunch', ['x', 'p'], ['x', 'p', none], 'x-p'],
  ['a tour and no lunch', ['x', none], ['x', 'p', none], 'x'],
  ['a lunch alone', [open, 'q'], ['y', 'p', 'q', none], undefined],
])('with %s chosen, only what goes with it is offered', (_, slots, expected, combination) => {
  const offered = CHIPS.filter(([value, index]) => isOptionAvailable(value, index, slots, LISTS));
  expect(offered.map(([value]) => value)).toEqual(expected);
  expect(getCurrentCombination(slots, COMBINATIONS)?.combinationOptionId).toBe(combination);
});

// With no lists there is nothing to match, so no option is available. A combination with an empty
// list has no slot to disagree with and matches at once.
test('a package without combinations offers nothing, one without modules needs no choice', () => {
  expect(isOptionAvailable('x', 0, [open], [])).toBe(false);
  expect(getCurrentCombination([], undefined)).toBeUndefined();
  expect(getCurrentCombination([], [{ combinationOptionId: 'all', moduleOptionIds: [] }])).toBeDefined();
});

test('a second tap takes a choice back', () => {
  expect(toggleOption([open, 'p'], 0, 'x')).toEqual(['x', 'p']);
  expect(toggleOption(['x', none], 1, none)).toEqual(['x', open]);
});

test.each([
  [
    'tickets',
    { ticketOffering: [] },
    {
      ticketCount: [
        { id: 3, count: 2 },
        { id: 4, count: 3 },
      ],
    },
  ],
  ['units', { singleOffering: { name: '', price: 1, inventory: 9, unitCount: 2 } }, { singleCount: 5 }],
])('the price of %s is asked for with their number', (_, offering, expected) => {
  const asked = { activityStartDate: '2031-05-02', locale: 'zh-tw', currency: 'TWD' };
  // The offering decides which count is sent, even though both quantities are passed in. An empty
  // ticket list still counts as a ticket offering. Infants are left out at 0, and the rest are
  // sorted by id.
  const request = preparePriceRequest({
    ...asked,
    currentCombination: { combinationOptionId: 'x', moduleOptionIds: [], ...offering },
    ticketOfferingQuantity: { [TICKET_TYPE.ADULT]: 3, [TICKET_TYPE.CHILDREN]: 2, [TICKET_TYPE.INFANT]: 0 },
    singleOfferingQuantity: 5,
  });
  expect(request).toEqual({ ...asked, combinationOptionId: 'x', ...expected });
});
