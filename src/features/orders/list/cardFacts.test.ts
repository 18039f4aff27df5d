import { OvLocale } from '@/core/locale';
import type { MemberOrderListItem } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getAddOnChips, getCardNotices, getThsrTicketInfoWording } from './cardFacts';

OvLocale.init({ locale: 'zh-tw' });
const t = OvLocale.t.bind(OvLocale);
const formatMoney = OvLocale.formatMoney.bind(OvLocale);

type Changes = { order?: Partial<MemberOrderListItem['order']>; bnb?: Partial<MemberOrderListItem['bnb']> };

const getNotices = ({ order, bnb }: Changes) => {
  const item = { order: { orderStatus: 'success', ...order }, bnb: { id: 1, name: '', bnbType: 1, ...bnb } };
  return getCardNotices(item as MemberOrderListItem, { t, formatMoney }).map(({ text }) => text);
};

const collecting = { isFinished: false, expiredTime: '2031-05-02 18:00' };
const fillIn = t('member_order_highlight_block_customer_info_unfilled', { datetime: '2031/05/02 18:00' });

test.each<[string, Changes, string[]]>([
  [
    'a stay that lets guests in by code',
    { bnb: { isSelfCheckIn: true } },
    [t('member.block.inblock_text.order_selfcheckin_desc')],
  ],
  [
    'the same of the partner programme',
    { bnb: { isSelfCheckIn: true, partnerNameHash: PARTNER_NAME_HASH.Halcyra } },
    [],
  ],
  [
    'a booked tour whose travellers are unknown',
    { order: { infoCollection: collecting }, bnb: { isActivity: true, isNeedInfoCollection: true } },
    [fillIn],
  ],
  [
    'an eSIM',
    { bnb: { isActivity: true, bnbType: 12, partnerNameHash: PARTNER_NAME_HASH.Usimsa } },
    [t('order_usimsa_voucher_esim_list_get_voucher')],
  ],
  [
    'rail tickets without their code',
    { bnb: { isActivity: true, bnbType: 19 } },
    [t('member.block.inblock_text.order_voucher_wait')],
  ],
  ['a stay to be reviewed', { order: { orderStatus: 'past' } }, [t('member.review_none')]],
  ['a reviewed stay', { order: { orderStatus: 'past', isReviewed: true } }, []],
  ['a cancelled stay', { order: { orderStatus: 'canceled' } }, []],
])('the card of %s says what comes next', (_, changes, expected) => {
  expect(getNotices(changes)).toEqual(expected);
});

test('an unpaid tour asks for the money first, then for the travellers', () => {
  const notices = getNotices({
    order: {
      orderStatus: 'unpaid',
      payDeadline: 1_900_000_000,
      vatm: { bankName: 'Bank', bankCode: '812', account: '12345678901' },
      infoCollection: collecting,
    },
    bnb: { isNeedInfoCollection: true },
  });
  expect(notices).toEqual([expect.stringMatching(/Bank \(812\) 0001 2345 6789 01$/), fillIn]);
});

test('each kind of add-on is named once, rail tickets first', () => {
  expect(getAddOnChips({ 1: [], 2: [], 19: [] }).map(({ id }) => id)).toEqual(['THSR_UPSELLING', 'Accommodation']);
});

test.each([
  [2, 2, '來回票 2 人 4 張'],
  [0, 2, '回程 2 人 2 張'],
  [0, 0, ''],
])('%i tickets out and %i back', (out, back, expected) => {
  const leg = (adult: number) => ({ tickets: { adult, child: 0, senior: 0, disabled: 0 } }) as never;
  expect(getThsrTicketInfoWording({ outbound: leg(out), inbound: leg(back) }, t)).toBe(expected);
});
