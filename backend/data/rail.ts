import { names } from '../locales.ts';

export const RAIL_TICKET = names('High-speed rail tickets', '高鐵加購票', '高速鉄道チケット', '고속철 승차권');

export const TWD_PER_STATION = 140;
/** Two adults to the next station and back: the price of each room that is sold with tickets holds it. */
export const SHORTEST_JOURNEY = 2 * 2 * TWD_PER_STATION;

export const RAIL_CONTRACT = names(
  '<p>Once your tickets are confirmed, pick them up with their code before you travel, in the THSR app or at a convenience store.</p>' +
    '<ul><li>One ticket per passenger in each direction.</li><li>No changes or cancellations after 21:00 on the day before you travel.</li></ul>',
  '<p>車票經確認後，請於乘車前憑取票代碼於高鐵購票 App 或便利商店取票。</p>' +
    '<ul><li>每位旅客每個方向限購一張。</li><li>乘車日前一天 21:00 後不得變更或取消。</li></ul>',
  '<p>乗車券の確定後、ご乗車前に受取コードを使い、高鉄のアプリまたはコンビニでお受け取りください。</p>' +
    '<ul><li>お一人様、片道につき 1 枚までです。</li><li>ご乗車前日の 21:00 以降は変更・キャンセルできません。</li></ul>',
  '<p>승차권이 확정되면 탑승 전에 수령 코드로 고속철도 앱이나 편의점에서 받으세요.</p>' +
    '<ul><li>승객 1인당 편도 1매까지 구매할 수 있습니다.</li><li>탑승 전날 21:00 이후에는 변경하거나 취소할 수 없습니다.</li></ul>',
);
