/*
 * Checks that a description, a photo or one day is enough for an itinerary, while an empty
 * overview without days is not.
 */
import { hasItinerary } from './hasItinerary';

test.each([
  ['an empty overview and no day', { overview: {}, daily: [] }, false],
  ['a text alone', { overview: { description: 'Five days in Kansai' } }, true],
  ['a picture alone', { overview: { photoUrl: '/map.png' } }, true],
  ['a day alone', { overview: {}, daily: [{ description: 'Osaka' }] }, true],
])('whether there is an itinerary with %s', (_, journey, expected) => {
  expect(hasItinerary(journey)).toBe(expected);
});
