import type { Names } from '../basics.ts';
import { now, toSeconds } from '../clock.ts';
import type { Db, Order } from '../db.ts';
import { names } from '../locales.ts';
import { nextId } from './members.ts';

const TEXTS = {
  accepted: [
    names('Booking confirmed', '訂單已確認', 'ご予約が確定しました', '예약이 확정되었습니다'),
    names('We look forward to your visit.', '期待您的光臨。', 'お越しをお待ちしております。', '방문을 기다리겠습니다.'),
  ],
  declined: [
    names('Booking declined', '旅宿無法接受訂單', 'ご予約をお受けできませんでした', '예약이 거절되었습니다'),
    names('You will not be charged.', '您不會被扣款。', '請求は発生しません。', '결제되지 않습니다.'),
  ],
  ended: [
    names('How was your trip?', '這次旅程滿意嗎？', 'ご旅行はいかがでしたか？', '여행은 어떠셨나요?'),
    names(
      'Write a review and get a coupon.',
      '撰寫評價即可獲得優惠券。',
      '口コミを書いてクーポンをもらいましょう。',
      '후기를 쓰고 쿠폰을 받으세요.',
    ),
  ],
} satisfies Record<string, [Names, Names]>;

export function notify(db: Db, order: Order, event: keyof typeof TEXTS): void {
  const [titles, bodies] = TEXTS[event];
  const id = nextId(db.notifications.keys());
  db.notifications.set(String(id), {
    id,
    memberId: order.memberId,
    isRead: false,
    titles,
    bodies,
    timestamp: toSeconds(now(db)),
    orderId: order.id,
    ...(event === 'ended' && { link: `/site/{locale}/review/write?orderId=${order.id}` }),
  });
}
