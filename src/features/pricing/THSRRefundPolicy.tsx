import { useLocale } from '@/core/locale';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { THSRBnbRefundPolicyTimeline } from './THSRBnbRefundPolicyTimeline';
import { Section, StyledTitle } from './THSRRefundPolicy.styles';

/** The terms of a stay sold together with rail tickets. */
export function THSRRefundPolicy({ orderStatus }: { orderStatus?: string }) {
  const { t } = useLocale();
  const isWaiting = orderStatus === ORDER_TYPES.CONFIRMING || orderStatus === ORDER_TYPES.UNPAID;
  return (
    <Section testID="thsr-cancellation-policy">
      <StyledTitle>
        {t(isWaiting ? 'common.cancel_explaination_full_refund' : 'common.cancel_explaination')}
      </StyledTitle>
      {!isWaiting && <THSRBnbRefundPolicyTimeline />}
    </Section>
  );
}
