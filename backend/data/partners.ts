import { PARTNER_NAME_HASH } from '../../src/data/rules/partnerNames.ts';
import type { Locale } from '../basics.ts';
import { names } from '../locales.ts';

const HASHES: Record<string, string> = PARTNER_NAME_HASH;

/** The app knows a stay's partner by this mark. */
export function partnerHash(partner: string): string {
  return HASHES[partner] ?? '';
}

/** What the partner hotels of one channel want every guest to know. */
export function rtxNotices(locale: Locale) {
  const t = (en: string, zh: string, ja: string, ko: string) => names(en, zh, ja, ko)[locale];
  return {
    cancellationPolicyRemarks: t(
      '<p>In high season and on public holidays, the terms in your order count.</p>',
      '<p>旺季與連續假期期間，取消政策以訂單所示為準。</p>',
      '<p>繁忙期および連休中は、ご予約に記載の条件が適用されます。</p>',
      '<p>성수기와 연휴에는 주문에 표시된 조건이 적용됩니다.</p>',
    ),
    checkInInstructions: t(
      '<ul><li>Bring an identity card and a credit card.</li><li>The hotel takes a deposit and gives it back.</li></ul>',
      '<ul><li>入住時須出示有效證件與信用卡。</li><li>飯店將收取可退還的押金。</li></ul>',
      '<ul><li>身分証明書とクレジットカードをご提示ください。</li><li>返金可能な保証金をお預かりします。</li></ul>',
      '<ul><li>신분증과 신용카드를 제시해 주세요.</li><li>환불 가능한 보증금을 받습니다.</li></ul>',
    ),
    hotelFees: [
      { name: t('Resort fee', '度假村服務費', 'リゾート料金', '리조트 이용료'), currency: 'TWD', value: 350 },
    ],
  };
}
