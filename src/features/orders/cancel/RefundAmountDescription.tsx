import { useLocale } from '@/core/locale';
import type { CancelPreview } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { ListDotItem } from '../blocks/ListDotItem';
import { SubNonrefundableDatesList } from './NonrefundableDatesList';
import { getRefundText, getRefundType, isUnconfirmedOrUnpaid, REFUND_TYPE } from './refundTerms';

/** What the guest agrees to by cancelling. */
export function RefundAmountDescription(preview: CancelPreview) {
  const { t, formatMoney } = useLocale();
  const { nonrefundableDateRanges: ranges = [] } = preview;
  const refundType = getRefundType(preview);

  if (isUnconfirmedOrUnpaid(preview.orderStatus) || refundType === REFUND_TYPE.FULL_REFUND) {
    return <Order.SubTitle>{t('member.cancel.refund_item_explaination_full_refund')}</Order.SubTitle>;
  }
  if (refundType === REFUND_TYPE.NO_REFUND) {
    return <Order.SubTitle>{t('member.cancel.refund_item_explaination')}</Order.SubTitle>;
  }

  const charge = getRefundText(preview, { t, formatMoney });
  // Dates that are never refunded may be all that cancelling costs.
  if (preview.partnerNameHash !== PARTNER_NAME_HASH.Halcyra && charge !== '') {
    return <Order.SubTitle>{t('member.cancel.refund_item_explaination_pecentage_refund', { charge })}</Order.SubTitle>;
  }
  return (
    <>
      <Order.SubTitle>{t('refund_item_explaination_title')}</Order.SubTitle>
      {charge !== '' && <ListDotItem text={t('member_cancel_cost_fee_list', { charge })} />}
      {ranges.length > 0 && (
        <>
          <ListDotItem text={t('nonrefundable_date_range_fee_title')} />
          <SubNonrefundableDatesList nonrefundableDateRanges={ranges} />
        </>
      )}
    </>
  );
}
