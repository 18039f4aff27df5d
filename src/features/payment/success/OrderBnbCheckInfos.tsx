/*
 * Gathers the practical facts of an order into titled notes: receipt, requests, times, fees, house
 * rules and notices. Values are first worked out from the property and the order, then each note
 * is shown or left out by its own condition. The receipt note is the exception, as it appears for
 * each order and is the only one for rail add-ons.
 */
import { type ReactNode, useState } from 'react';

import { useLocale } from '@/core/locale';
import { formatTimeToHHmm } from '@/core/time';
import { getBnbTypeFlags } from '@/core/utils';
import type { OrderPaymentDetail } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getReceiptText, RECEIPT_TYPE } from '@/data/rules/receipt';
import { getIsSelfCheckIn, getSelfCheckInSeparatedContent } from '@/data/rules/selfCheckIn';
import { ListDotItem } from '@/features/orders/blocks/ListDotItem';
import { getRtxNoticeItems } from '@/features/orders/blocks/orderTexts';
import { OrderNote } from '@/features/pricing/blocks/orderNotes';
import { SubTitle } from '@/features/pricing/blocks/orderSection.styles';
import { LinkText } from '@/ui/widgets/LinkText';

const MIDNIGHT = '00:00:00';
/**
 * Typed as unknown so that includes accepts whatever invoiceType the server sends, even a value
 * that is no known receipt type.
 */
const RECEIPTS: readonly unknown[] = Object.values(RECEIPT_TYPE);

/** When guests may arrive: "15:00 - 22:00", or nothing when no time is known. */
export function getOpeningTimes({ startTime, endTime }: { startTime?: string; endTime?: string } = {}): string {
  const start = formatTimeToHHmm(startTime);
  // Midnight to midnight means open all day, so the end becomes 23:59 rather than repeating the
  // start. Only the exact pair counts: 15:00:00 to 00:00:00 keeps its formatted end.
  const end = startTime === MIDNIGHT && endTime === MIDNIGHT ? '23:59' : formatTimeToHHmm(endTime);
  // The start is required: a lone end time gives an empty string, while a lone start is shown
  // without the dash.
  return start ? [start, end].filter(Boolean).join(' - ') : '';
}

type OrderBnbCheckInfosProps = { bnb: OrderPaymentDetail['bnb']; order: OrderPaymentDetail };

/** What a guest should know before setting out. Each fact shows only where there is one. */
export function OrderBnbCheckInfos({ bnb, order }: OrderBnbCheckInfosProps) {
  const { t, locale, formatMoney } = useLocale();
  // The initializer runs once per mount, so the texts and the link handler stay the same object
  // through later renders.
  const [selfCheckIn] = useState(() =>
    getSelfCheckInSeparatedContent(locale, t('view.process_bar.text.desc_selfcheckin')),
  );
  const { isTHSRUpselling, isTHSRBnb } = getBnbTypeFlags(bnb.bnbType);
  const { amount, specialRequest, houseRule, rtx } = order;

  // An unknown receipt type leaves the text empty instead of asking getReceiptText for it; the
  // note and its title still appear.
  const receipt = RECEIPTS.includes(bnb.invoiceType) ? getReceiptText(bnb.invoiceType, t) : '';
  const receiptNote = (
    <OrderNote testID="order-receipt" title={t('view.title.invoice_receipt')}>
      <Text>{receipt}</Text>
    </OrderNote>
  );
  // Comes after the last hook on purpose, since hooks may not be skipped between renders. The
  // add-on has no stay of its own, so times and house rules don't apply.
  if (isTHSRUpselling) return receiptNote;

  const openingTimes = bnb.isActivity ? '' : getOpeningTimes(bnb.checkInInfo?.checkInTime);
  // All four conditions must hold. Rail stays are excluded here as they are for the desk times and
  // fees below.
  const isSelfCheckIn =
    bnb.partnerNameHash !== PARTNER_NAME_HASH.Halcyra &&
    getIsSelfCheckIn(bnb.checkInInfo?.type) &&
    !bnb.isActivity &&
    !isTHSRBnb;
  // The house rules may be missing altogether. The empty policy then fails the check further down,
  // as does a policy of just a dash, which stands for no rules.
  const { deskService, violationFee, policy = '' } = houseRule ?? {};
  // Missing times drop out before joining: 09:00 and 18:00 give "09:00 - 18:00", one time alone
  // stands without a dash, and none gives an empty string that hides the note.
  const deskTimes = [deskService?.start, deskService?.end].map(formatTimeToHHmm).filter(Boolean).join(' - ');
  const hasFees = !isTHSRBnb && Object.values(violationFee ?? {}).some((fee) => fee !== undefined);
  // Labels double as React keys below, so they have to differ from each other. An entry without a
  // fee renders nothing.
  const fees = [
    { label: t('view.wording.compensation_fee'), fee: violationFee?.keyLost },
    { label: t('view.wording.portable_wifi_lost_fee'), fee: violationFee?.wifiLost },
    { label: t('view.wording.late_checkout_fee'), fee: violationFee?.lateCheckOut },
  ];
  // The coupon can arrive as an array, which is treated as no coupon, so the voucher check below
  // deals with an object or nothing.
  const coupon = Array.isArray(amount.coupon) ? null : amount.coupon;
  const notices = getRtxNoticeItems(rtx, formatMoney);

  return (
    <>
      {receiptNote}
      {!!specialRequest && (
        <OrderNote testID="success-request" title={t('success.title.special_request')}>
          <Text>{specialRequest}</Text>
        </OrderNote>
      )}
      {openingTimes !== '' && (
        <OrderNote testID="success-opening-times" title={t('success.title.check_in_opening_time')}>
          <Text>{openingTimes}</Text>
        </OrderNote>
      )}
      {!!isSelfCheckIn && (
        <OrderNote testID="success-self-check-in" title={t('success.process_bar.title.title_selfcheckin')}>
          <Text>
            {selfCheckIn.startText}
            <LinkText onPress={selfCheckIn.handlePressLink}>{selfCheckIn.linkText}</LinkText>
            {selfCheckIn.endText}
          </Text>
        </OrderNote>
      )}
      {!isTHSRBnb && deskTimes !== '' && (
        <OrderNote testID="success-desk" title={t('view.title.reception_desk_time')}>
          <Text>{deskTimes}</Text>
        </OrderNote>
      )}
      {!!hasFees && (
        <OrderNote testID="success-fines" title={t('view.title.fine')}>
          {fees.map(({ label, fee }) =>
            fee ? <Text key={label}>{`${label}: ${formatMoney(fee, amount.exchange.currency.price)}`}</Text> : null,
          )}
        </OrderNote>
      )}
      {!['', '-'].includes(policy.trim()) && (
        <OrderNote testID="success-house-rules" title={t('view.title.house_manual')}>
          <Text>{policy}</Text>
        </OrderNote>
      )}
      {coupon?.isLodgingVoucher === true && (
        <OrderNote testID="order-lodging-voucher" title={t('member.block.inblock_title.lodging_voucher')}>
          <Text>{t('member.block.inblock_desc.lodging_voucher')}</Text>
        </OrderNote>
      )}
      {notices.length > 0 && (
        <OrderNote testID="success-notices" title={t('check.subtitle.notice')}>
          {notices.map((text) => (
            <ListDotItem key={text} text={text} />
          ))}
        </OrderNote>
      )}
    </>
  );
}

/**
 * Used above its definition, which works because the components render only after the whole module
 * has been evaluated.
 */
const Text = ({ children }: { children: ReactNode }) => <SubTitle>{children}</SubTitle>;
