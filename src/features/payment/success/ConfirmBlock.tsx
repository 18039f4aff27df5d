/*
 * Tells the guest what was booked and what follows, in one of two wordings: request received for
 * an unconfirmed order, booking made for any other status. The caller shows it just for
 * UNCONFIRMED and SUCCESS, so the second wording must not be used for other statuses without a
 * look at that condition. Rail types and self check-in swap single lines within those wordings.
 */
import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { OrderPaymentDetail } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { THSR_OVER_BOOKABLE_DAY_TRAIN_NO } from '@/data/rules/rail';
import { getIsSelfCheckIn } from '@/data/rules/selfCheckIn';
import { ListDotItem } from '@/features/orders/blocks/ListDotItem';
import { SUCCESS_PAGE_ORDER, type SuccessPageOrder } from '@/features/orders/blocks/orderStatus';
import { THSRBeyondLimitHint } from '@/features/orders/blocks/THSRBeyondLimitHint';
import { Heading, NextSteps } from './success.styles';

type ConfirmBlockProps = {
  status: SuccessPageOrder;
  bnb: OrderPaymentDetail['bnb'];
  /**
   * Needs only the train data of the order; everything about the property comes in through bnb.
   */
  order: Pick<OrderPaymentDetail, 'thsr'>;
};

/** What was booked, and what happens next. */
export function ConfirmBlock({ status, bnb, order }: ConfirmBlockProps) {
  const { t } = useLocale();
  const { isTHSRBnb, isTHSRUpselling } = getBnbTypeFlags(bnb.bnbType);
  // One partner is left out by its name hash, whatever check-in type its properties carry.
  // OrderBnbCheckInfos applies the same exception, so the two should change together.
  const isSelfCheckIn = bnb.partnerNameHash !== PARTNER_NAME_HASH.Halcyra && getIsSelfCheckIn(bnb.checkInInfo?.type);
  // Compares the train number of the inbound trip with a marker value for days that can't be
  // booked yet. It has an effect only further down, for unconfirmed rail stays.
  const isBeyondLimit = order.thsr?.inbound?.trainNo === THSR_OVER_BOOKABLE_DAY_TRAIN_NO;
  // An add-on has no property to name here, so a general translated phrase takes its place.
  const name = isTHSRUpselling ? t('success_block_add_on_subtitle') : bnb.name;

  if (status !== SUCCESS_PAGE_ORDER.UNCONFIRMED) {
    return (
      <NextSteps testID="success-next-steps">
        <Heading>{t('success.title.ib_booking_success', { name })}</Heading>
        <ListDotItem text={t('success.title.ib_booking_success_desc_1')} />
        <ListDotItem
          text={t(
            isSelfCheckIn && !bnb.isActivity
              ? 'success.process_bar.text.desc_selfcheckin'
              : 'success.title.ib_booking_success_desc_2',
          )}
        />
      </NextSteps>
    );
  }
  return (
    <NextSteps testID="success-next-steps">
      <Heading>{t('success.title.apply_received', { name })}</Heading>
      <ListDotItem
        text={t(
          isTHSRBnb || isTHSRUpselling ? 'success.succcess_header_72h_reply' : 'success.title.apply_received_desc_1',
        )}
      />
      <ListDotItem text={t('success.title.apply_received_desc_2')} />
      {!!isTHSRBnb && isBeyondLimit && (
        <ListDotItem
          text={
            <THSRBeyondLimitHint
              text={t('success.train.info_29_rule_message', { linkText: t('success.train.info_29_rule_form') })}
            />
          }
        />
      )}
    </NextSteps>
  );
}
