import { getSchedule } from './getSchedule';

test('cards stand under their sub tabs, else under the tab itself, and empty tabs are left out', () => {
  const tabs = [
    {
      id: 'T1',
      name: 'Spring',
      subTabs: [
        { id: 'S1', name: 'March' },
        { id: 'S2', name: 'April' },
      ],
    },
    { id: 'T2', name: 'Summer' },
    { id: 'T3', name: 'Autumn', subTabs: [{ id: 'S3', name: 'October' }] },
    { id: 'T4', name: 'Winter' },
  ];
  const cards = [
    { title: 'c1', parentTabs: ['S1'] },
    { title: 'c2', parentTabs: ['S2', 'T2'] },
    { title: 'c3', parentTabs: ['T3'] },
    { title: 'c4', parentTabs: ['T1'] },
    { title: 'c5' },
  ];
  const drawn = getSchedule(tabs, cards).map(({ id, groups }) => [
    id,
    groups.map((group) => [group.name, group.cards.map(({ title }) => title)]),
  ]);
  expect(drawn).toEqual([
    [
      'T1',
      [
        ['March', ['c1']],
        ['April', ['c2']],
      ],
    ],
    ['T2', [[undefined, ['c2']]]],
    ['T3', [[undefined, ['c3']]]],
  ]);
});
