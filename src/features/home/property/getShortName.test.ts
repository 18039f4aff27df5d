import { getShortName } from './getShortName';

test.each([
  ['New Taipei City', 'New Taipei City'],
  ['Gangnam, Seoul,  South Korea', 'South Korea'],
  [', Taipei', 'Taipei'],
  ['Taipei,', 'Taipei,'],
  ['', ''],
])('%j is shown as %j', (text, shown) => {
  expect(getShortName(text)).toBe(shown);
});
