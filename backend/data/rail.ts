import { names } from '../locales.ts';

export const RAIL_TICKET = names('High-speed rail tickets', '高鐵加購票', '高速鉄道チケット', '고속철 승차권');

export const TWD_PER_STATION = 140;
/** Two adults to the next station and back: the price of each room that is sold with tickets holds it. */
export const SHORTEST_JOURNEY = 2 * 2 * TWD_PER_STATION;

export const RAIL_CONTRACT =
  '<p>車票經確認後，請於乘車前憑取票代碼於高鐵購票 App 或便利商店取票。</p>' +
  '<ul><li>每位旅客每個方向限購一張。</li><li>乘車日前一天 21:00 後不得變更或取消。</li></ul>';
