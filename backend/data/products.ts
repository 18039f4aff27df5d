import type { Product } from '../db.ts';

type Sketch = Pick<Product, 'id' | 'type' | 'name'> & Record<string, unknown>;

const PORTS = ['TWKEL', 'TWKHH', 'JPTYO', 'JPOKA', 'SGSIN'];

const SKETCHES: Sketch[] = [
  { id: 5001, type: 15, name: '海洋樂園門票' },
  { id: 5002, type: 10, name: '太魯閣三日登山' },
  { id: 5003, type: 13, name: '淡水夕陽遊船' },
  { id: 5004, type: 14, name: '機場接送' },
  { id: 5005, type: 12, name: '日本 eSIM' },
  { id: 5006, type: 13, name: '故宮深度導覽' },
  { id: 5007, type: 15, name: '纜車加購票', isSubProduct: true },
  { id: 5021, type: 21, name: '衝浪課程' },
  { id: 5022, type: 22, name: '九份包車一日遊' },
  { id: 5023, type: 23, name: '礁溪溫泉套裝' },
  { id: 7001, type: 11, name: '大阪京都五日', regionId: 11, poiIds: [111, 112], departure: 'TPE' },
  { id: 7002, type: 11, name: '環島五日' },
  { id: 9001, type: 9, name: '沖繩五日郵輪', port: 'TWKEL', routeId: 1, companyId: 3, shipId: 31 },
  { id: 9002, type: 24, name: '日韓七日郵輪', port: 'TWKHH', routeId: 2, companyId: 5, shipId: 51 },
];

export function createProducts(): Product[] {
  const tours = Array.from({ length: 21 }, (_, index) => ({
    id: 7101 + index,
    type: 11,
    name: `首爾賞楓 ${4 + (index % 3)} 日 ${String.fromCodePoint(65 + index)} 團`,
    regionId: 21,
    poiIds: [211],
    departure: 'TPE',
  }));
  const ships = [31, 32, 33, 51, 52];
  const cruises = Array.from({ length: 21 }, (_, index) => ({
    id: 9101 + index,
    type: 9,
    name: `東京出發 ${3 + (index % 4)} 日郵輪 ${String.fromCodePoint(65 + index)}`,
    port: PORTS[2]!,
    routeId: 2,
    companyId: index % 5 < 3 ? 3 : 5,
    shipId: ships[index % 5]!,
  }));
  return [...SKETCHES, ...tours, ...cruises].map((sketch) => ({ packageIds: [], ...sketch }));
}
