import type { ListPromotion, StayListItem } from '@/data/http';
import { toListRows } from './listRows';

const promotions = [2, 1, 1].map((appearance) => ({ appearance, content: {} })) as ListPromotion[];

test.each([
  ['one stay', 1, promotions, 'stay cta survey'],
  ['two stays', 2, promotions, 'stay stay cta survey'],
  ['seven stays', 7, promotions, 'stay stay stay cta stay stay stay cta stay survey'],
  ['a failed request for promotions', 3, undefined, 'stay stay stay survey'],
])('rows of a list with %s', (_, count, offered, expected) => {
  const stays = Array.from({ length: count }, (_stay, id) => ({ id }) as StayListItem);
  expect(
    toListRows(stays, offered)
      .map(({ kind }) => kind)
      .join(' '),
  ).toBe(expected);
});

test('a long list asks for an opinion after its 18th and 38th stay', () => {
  const stays = Array.from({ length: 40 }, (_stay, id) => ({ id }) as StayListItem);
  const rows = toListRows(stays, promotions.slice(0, 2));
  expect(rows.flatMap(({ kind, key }) => (kind === 'stay' ? [] : [key]))).toEqual(['cta-3', 'survey-18', 'survey-38']);
  expect(new Set(rows.map(({ key }) => key)).size).toBe(rows.length);
});
