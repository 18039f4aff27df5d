import type { Names } from '../basics.ts';
import type { Region } from '../db.ts';
import { names } from '../locales.ts';

/** Where group tours go: areas of the world, their regions and the places in them. Tours are sold in Chinese only. */
const GROUP_REGIONS: {
  id: number;
  name: string;
  subRegions: { id: number; name: string; pois: [number, string][] }[];
}[] = [
  {
    id: 1,
    name: '日本',
    subRegions: [
      {
        id: 11,
        name: '關西',
        pois: [
          [111, '大阪'],
          [112, '京都'],
          [113, '神戶'],
        ],
      },
      {
        id: 12,
        name: '關東',
        pois: [
          [121, '東京'],
          [122, '箱根'],
        ],
      },
      {
        id: 13,
        name: '北海道',
        pois: [
          [131, '札幌'],
          [132, '函館'],
        ],
      },
    ],
  },
  {
    id: 2,
    name: '韓國',
    subRegions: [
      {
        id: 21,
        name: '首爾近郊',
        pois: [
          [211, '首爾'],
          [212, '南怡島'],
        ],
      },
      { id: 22, name: '釜山', pois: [[221, '海雲台']] },
    ],
  },
  {
    id: 3,
    name: '東南亞',
    subRegions: [
      {
        id: 31,
        name: '越南',
        pois: [
          [311, '峴港'],
          [312, '會安'],
        ],
      },
    ],
  },
  {
    id: 4,
    name: '歐洲',
    subRegions: [
      {
        // The app's button for developers names this one.
        id: 9,
        name: '中歐',
        pois: [
          [411, '布拉格'],
          [412, '維也納'],
        ],
      },
    ],
  },
];

const ASIA = names('Asia', '亞洲', 'アジア', '아시아');
const TAIWAN = names('Taiwan', '台灣', '台湾', '대만');
const JAPAN = names('Japan', '日本', '日本', '일본');
const SINGAPORE = names('Singapore', '新加坡', 'シンガポール', '싱가포르');

const PORTS: [string, Names, Names, Names][] = [
  ['TWKEL', ASIA, TAIWAN, names('Keelung', '基隆', '基隆', '지룽')],
  ['TWKHH', ASIA, TAIWAN, names('Kaohsiung', '高雄', '高雄', '가오슝')],
  ['JPTYO', ASIA, JAPAN, names('Tokyo', '東京', '東京', '도쿄')],
  ['JPOKA', ASIA, JAPAN, names('Okinawa', '沖繩', '沖縄', '오키나와')],
  ['SGSIN', ASIA, SINGAPORE, names('Singapore', '新加坡', 'シンガポール', '싱가포르')],
];

const NORTHEAST = names('Northeast Asia', '東北亞', '北東アジア', '동북아시아');
const SOUTHEAST = names('Southeast Asia', '東南亞', '東南アジア', '동남아시아');
const ROUTES: [number, Names, Names][] = [
  [1, NORTHEAST, names('Okinawa', '沖繩航線', '沖縄航路', '오키나와 항로')],
  [2, NORTHEAST, names('Japan and Korea', '日韓航線', '日韓航路', '한일 항로')],
  [
    3,
    SOUTHEAST,
    names('Singapore and Malaysia', '新馬航線', 'シンガポール・マレーシア航路', '싱가포르·말레이시아 항로'),
  ],
];

const COMPANIES: [number, Names, [number, Names][]][] = [
  [
    3,
    names('Aurora Cruises', '極光郵輪', 'オーロラクルーズ', '오로라 크루즈'),
    [
      [31, names('Aurora Dawn', '極光晨曦號', 'オーロラドーン', '오로라 던')],
      [32, names('Aurora Star', '極光之星號', 'オーロラスター', '오로라 스타')],
    ],
  ],
  [
    4,
    names('Nova Voyages', '新星郵輪', 'ノヴァ・ボヤージュ', '노바 보이지'),
    [[41, names('Nova Wind', '新星之風號', 'ノヴァウィンド', '노바 윈드')]],
  ],
  [
    5,
    names('Pearl Line', '珍珠郵輪', 'パールライン', '펄 라인'),
    [
      [51, names('Pearl of the East', '東方珍珠號', '東洋の真珠', '동방의 진주')],
      [52, names('Pearl of the South', '南方珍珠號', '南洋の真珠', '남방의 진주')],
    ],
  ],
];

export function createRegions(): Region[] {
  return [
    ...GROUP_REGIONS.map(({ id, name, subRegions }) => ({
      id: `group-${id}`,
      kind: 'group' as const,
      regionId: id,
      name,
      subRegions: subRegions.map((subRegion) => ({
        id: subRegion.id,
        name: subRegion.name,
        parentRegionId: id,
        pois: subRegion.pois.map(([poiId, poi]) => ({ id: poiId, name: poi })),
      })),
    })),
    ...PORTS.map(([id, area, country, port]) => ({ id, kind: 'port' as const, area, country, names: port })),
    ...ROUTES.map(([id, area, route]) => ({
      id: `route-${id}`,
      kind: 'route' as const,
      routeId: id,
      area,
      names: route,
    })),
    ...COMPANIES.flatMap(([companyId, company, ships]) => [
      { id: `company-${companyId}`, kind: 'company' as const, companyId, names: company },
      ...ships.map(([shipId, ship]) => ({
        id: `ship-${shipId}`,
        kind: 'ship' as const,
        shipId,
        companyId,
        names: ship,
      })),
    ]),
  ];
}
