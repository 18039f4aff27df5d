import type { MessageKey, useLocale } from '@/core/locale';
import { getFormatDate } from '@/core/time';
import { BNB_TYPE, getBnbTypeFlags } from '@/core/utils';
import type { MemberOrderListItem, THSRLeg } from '@/data/http';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getTicketCount } from '@/data/rules/rail';
import { getTransferText } from '../blocks/orderTexts';
import { getDeadline, isCollectionDue, toSlashes } from '../headerNotice';
import {
  getBnbTypeCategory,
  getCategoryTypeText,
  sortUpsellingCategories,
  UPSELLING_CATEGORY_ORDER,
  UPSELLING_CATEGORY_TEXT,
} from '../upselling/addOnCategories';

type Locale = Pick<ReturnType<typeof useLocale>, 't' | 'formatMoney'>;
type Rail = MemberOrderListItem['order']['thsr'];

export type CardNotice = { level: 'warning' | 'primary'; text: string; isReviewInvitation?: boolean };

/** What the guest has to do next for an order, or can look forward to. */
export function getCardNotices({ order, bnb }: MemberOrderListItem, locale: Locale): CardNotice[] {
  const expiredTime = order.infoCollection?.expiredTime;
  const isWanted = isCollectionDue({ ...order, bnb }) && Boolean(expiredTime);
  const wanted: CardNotice = {
    level: 'warning',
    text: locale.t('member_order_highlight_block_customer_info_unfilled', { datetime: toSlashes(expiredTime) }),
  };
  const first = isWanted && order.orderStatus === ORDER_TYPES.SUCCESS ? null : getStatusNotice({ order, bnb }, locale);
  return [...(first ? [first] : []), ...(isWanted ? [wanted] : [])];
}

function getStatusNotice({ order, bnb }: MemberOrderListItem, { t, formatMoney }: Locale): CardNotice | null {
  const { isTHSRUpselling } = getBnbTypeFlags(bnb.bnbType);
  switch (order.orderStatus) {
    case ORDER_TYPES.CONFIRMING: {
      const text = t('member.block.inblock_text.order_wait_desc', getDeadline(order.hostConfirmDeadline));
      return { level: 'warning', text };
    }
    case ORDER_TYPES.DEPOSIT: {
      const text = t('member_order_highlight_block_tsp_rest_unpaid', {
        datetime: getFormatDate(order.balance?.date, 'YYYY/MM/DD'),
        balance: formatMoney(order.balance?.payment, 'TWD', true).number,
        numbers: order.paymentCardCode,
      });
      return { level: 'warning', text };
    }
    case ORDER_TYPES.UNPAID: {
      const due = t('member.block.inblock_text.payment_due', getDeadline(order.payDeadline));
      return { level: 'warning', text: `${due}${getTransferText(order.vatm)}` };
    }
    case ORDER_TYPES.PAST:
      if (order.isReviewed === true || isTHSRUpselling) return null;
      return { level: 'primary', text: t('member.review_none'), isReviewInvitation: true };
    case ORDER_TYPES.SUCCESS: {
      const key = getBookedText({ order, bnb }, isTHSRUpselling);
      return key && { level: 'primary', text: t(key) };
    }
    default:
      return null;
  }
}

function getBookedText({ order, bnb }: MemberOrderListItem, isTHSRUpselling: boolean): MessageKey | null {
  if (bnb.partnerNameHash === PARTNER_NAME_HASH.Usimsa) return 'order_usimsa_voucher_esim_list_get_voucher';
  if (bnb.isTHSRHoliday || isTHSRUpselling) {
    return order.isThsrVoucherProvided
      ? 'member.block.inblock_text.order_voucher_get'
      : 'member.block.inblock_text.order_voucher_wait';
  }
  if (bnb.isActivity) return 'member.block.inblock_text.order_pre-depature.notice';
  const isLetInByCode = bnb.isSelfCheckIn && bnb.partnerNameHash !== PARTNER_NAME_HASH.Halcyra;
  return isLetInByCode ? 'member.block.inblock_text.order_selfcheckin_desc' : null;
}

export type AddOnChip = { id: string; text: MessageKey };

/** The kinds of products that can still be added, each once. */
export function getAddOnChips(upselling: MemberOrderListItem['order']['upselling'] = {}): AddOnChip[] {
  const chips = Object.keys(upselling).map((code): AddOnChip => {
    if (Number(code) === BNB_TYPE.THSR_UPSELLING) {
      return { id: UPSELLING_CATEGORY_TEXT.THSR_UPSELLING, text: 'order_list_THSR_upselling_75off' };
    }
    const id = getBnbTypeCategory(code);
    return { id, text: getCategoryTypeText(id) };
  });
  const unique = chips.filter(({ id }, index) => chips.findIndex((chip) => chip.id === id) === index);
  return sortUpsellingCategories(unique, UPSELLING_CATEGORY_ORDER);
}

/** The trips of an order's rail tickets, the way out first. */
export const getThsrTicketType = (thsr: Rail): THSRLeg[] =>
  [thsr?.outbound, thsr?.inbound].filter((leg) => leg != null);

/** "Return ticket 2 passengers 4 tickets" */
export function getThsrTicketInfoWording(thsr: Rail, t: Locale['t']): string {
  const outbound = getTicketCount(thsr?.outbound?.tickets);
  const inbound = getTicketCount(thsr?.inbound?.tickets);
  if (outbound + inbound === 0) return '';
  const oneWay =
    outbound > 0 ? 'view_git_block_inblock_flight_tag_outbound' : 'view_git_block_inblock_flight_tag_inbound';
  return [
    t(outbound > 0 && inbound > 0 ? 'check.block.inblock_title.round_trip_ticket' : oneWay),
    t('pre-check_upselling_people_count', { count: Math.max(outbound, inbound) }),
    t('check_block_ticket_count', { count: outbound + inbound }),
  ].join(' ');
}
