import { listRegionRows } from './regionRows';

const regions = [
  {
    id: 1,
    name: '日本',
    subRegions: [
      { id: 11, name: '關西', parentRegionId: 1, pois: [{ id: 111, name: '大阪 Osaka' }] },
      { id: 12, name: '大阪灣', parentRegionId: 1, pois: [] },
    ],
  },
  { id: 2, name: '韓國', subRegions: [{ id: 21, name: '首爾', parentRegionId: 2, pois: [{ id: 211, name: '明洞' }] }] },
];

test.each([
  ['', '日本: 關西全部 大阪 Osaka 大阪灣全部 | 韓國: 首爾全部 明洞'],
  ['全部', '日本: 關西全部 大阪灣全部 | 韓國: 首爾全部'],
  ['大阪', '日本: 大阪 Osaka 大阪灣全部'],
  ['osaka', ''],
  ['日本', ''],
])('"%s" finds "%s"', (text, expected) => {
  const sections = listRegionRows(regions, text, (name) => `${name}全部`);
  const lines = sections.map(({ title, data }) => `${title}: ${data.map((row) => row.title).join(' ')}`);
  expect(lines.join(' | ')).toBe(expected);
});
