import { getDateChips } from './dateChips';

const texts = { formatDate: (date: string) => date.slice(5), otherDates: 'Other dates' };
const MARCH = ['2031-03-01', '2031-03-02', '2031-03-05', '2031-03-09', '2031-03-12'];
const WINTER = ['2031-12-28', '2031-12-29', '2031-12-30', '2031-12-31', '2032-01-02'];

test.each([
  ['the chosen day follows the first four', MARCH, '2031-03-12', { 2031: 5, others: 1 }],
  ['a chosen day among them is there once', MARCH, '2031-03-02', { 2031: 4, others: 1 }],
  ['each year has a group', WINTER, '2032-01-02', { 2031: 4, 2032: 1, others: 1 }],
  ['the only day needs no others', ['2031-03-01'], '2031-03-01', { 2031: 1 }],
  ['no day is chosen yet', MARCH, null, {}],
  ['there is no day', [], '2031-03-01', {}],
])('%s', (_, dates, chosen, expected) => {
  const chips = getDateChips(dates, chosen, texts);
  expect(Object.fromEntries(Object.entries(chips).map(([group, options]) => [group, options.length]))).toEqual(
    expected,
  );
});
