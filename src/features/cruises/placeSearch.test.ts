/*
 * Checks that typed text is taken literally and without regard to case, both when places are
 * filtered and when names are cut for marking.
 */
import { filterPlaces, splitByText } from './placeSearch';

const ASIA = {
  name: 'Asia',
  places: [
    { id: 'JPTYO', name: 'Tokyo', country: 'Japan' },
    { id: 'JPUKB', name: 'Kobe (Port)', country: 'Japan' },
    { id: 'TWKEL', name: 'Keelung', country: 'Taiwan' },
  ],
};

// The second region has no places, so it must drop out of every result; one region is left if a
// port matches, otherwise none.
test.each([
  ['TOK', ['Tokyo']],
  ['japan', ['Tokyo', 'Kobe (Port)']],
  ['(port', ['Kobe (Port)']],
  ['.*', []],
])('%s finds the ports %j', (text, expected) => {
  const found = filterPlaces([ASIA, { name: 'Europe', places: [] }], text);
  expect(found.flatMap(({ places }) => places.map(({ name }) => name))).toEqual(expected);
  expect(found).toHaveLength(expected.length > 0 ? 1 : 0);
});

// Two matches in a row need the empty part between them, as it keeps the matches at the odd
// positions.
test.each([
  ['Tokyo', 'TOK', ['', 'Tok', 'yo']],
  ['Kobe (Port)', '(p', ['Kobe ', '(P', 'ort)']],
  ['Banana', 'an', ['B', 'an', '', 'an', 'a']],
  ['Kobe', '', ['Kobe']],
])('in %s, %s is marked', (name, text, expected) => {
  expect(splitByText(name, text)).toEqual(expected);
});
