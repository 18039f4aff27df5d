import { useLocale } from '@/core/locale';
import type { OrderThsr } from '@/data/http';
import { flattenTHSRTicketInfo, THSR_OVER_BOOKABLE_DAY_TRAIN_NO } from '@/data/rules/rail';
import { THSRTicketInfo } from '@/features/rail-tickets/blocks/THSRTicketInfo';
import { BlockSpace, HintSpace } from '../blocks/addOnOrder.styles';
import { THSRBeyondLimitHint } from '../blocks/THSRBeyondLimitHint';

type OrderTicketInfoProps = { thsr: OrderThsr; freeChildCount?: number };

/** The trains and tickets of a booked order. */
export function OrderTicketInfo({ thsr: { outbound, inbound }, freeChildCount }: OrderTicketInfoProps) {
  const { t } = useLocale();
  return (
    <BlockSpace>
      <THSRTicketInfo
        outbound={outbound && flattenTHSRTicketInfo(outbound)}
        inbound={inbound && flattenTHSRTicketInfo(inbound)}
        isOverBookableDay={inbound?.trainNo === THSR_OVER_BOOKABLE_DAY_TRAIN_NO}
        freeChildCount={freeChildCount}
      >
        <HintSpace>
          <THSRBeyondLimitHint
            size="sm"
            text={t('success.train.info_29_rule_message', { linkText: t('success.train.info_29_rule_form') })}
          />
        </HintSpace>
      </THSRTicketInfo>
    </BlockSpace>
  );
}
