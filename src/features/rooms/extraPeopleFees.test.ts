import { getAgeText, sortByAge } from './extraPeopleFees';

test('fees for further guests start with the oldest', () => {
  const fees = [
    { from: 0, to: 3, fee: 0 },
    { from: 4, to: 12, fee: 300 },
    { from: 20, to: 20, fee: 800 },
  ];
  expect(sortByAge(fees).map(getAgeText)).toEqual(['20+', '4 ~ 12', '0 ~ 3']);
});
