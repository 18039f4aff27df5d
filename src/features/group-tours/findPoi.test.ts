/*
 * Tests findPoi on a small tree of two regions by comparing the names found at its three levels.
 */
import { findPoi } from './findPoi';

const regions = [
  {
    id: 1,
    name: '日本',
    subRegions: [
      { id: 11, name: '關西', parentRegionId: 1, pois: [{ id: 111, name: '大阪' }] },
      { id: 12, name: '北海道', parentRegionId: 1, pois: [{ id: 121, name: '札幌' }] },
    ],
  },
  { id: 2, name: '韓國', subRegions: [{ id: 21, name: '首爾', parentRegionId: 2, pois: [{ id: 211, name: '明洞' }] }] },
];

// With both ids given the region wins: 11 with place 211 finds 關西, which holds just place 111, so
// the third level stays empty. An id held as text, '12', must match the number 12.
test.each([
  ['a region held as text', { regionId: '12', poiId: null }, ['日本', '北海道', undefined]],
  ['a place alone', { regionId: null, poiId: 211 }, ['韓國', '首爾', '明洞']],
  ['a place of another region', { regionId: 11, poiId: 211 }, ['日本', '關西', undefined]],
  ['an unknown region', { regionId: 99, poiId: 211 }, [undefined, undefined, undefined]],
  ['nothing', { regionId: null, poiId: null }, [undefined, undefined, undefined]],
])('%s leads to its place', (_, ids, names) => {
  const { l1, l2, l3 } = findPoi({ regions, ...ids });
  expect([l1?.name, l2?.name, l3?.name]).toEqual(names);
});
