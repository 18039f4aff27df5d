import { useLocale } from '@/core/locale';
import { severityColorMapping } from './blocks/refundSteps';
import { RefundPolicyTimelineTemplate } from './RefundPolicyTimelineTemplate';

const { warning, danger } = severityColorMapping;

export function THSRBnbRefundPolicyTimeline() {
  const { t } = useLocale();
  return (
    <RefundPolicyTimelineTemplate
      nodes={[
        {
          tip: t('view.cancel.explanation_THSR_Refund_close_to_100%'),
          deadline: t('view.cancel.explanation_THSR_8_days_before_departure'),
          color: warning,
        },
        {
          tip: t('view.cancel.explanation_THSR_Refund_close_to_70%'),
          deadline: t('view.cancel.explanation_THSR_4_to_7_days_before_departure'),
          color: warning,
        },
        {
          tip: t('view.cancel.explanation_THSR_Refund_close_to_30%'),
          deadline: t('view.cancel.explanation_THSR_Within_3_days_before_departure'),
          color: warning,
        },
        {
          tip: t('view.cancel.explanation_THSR_no_refund'),
          deadline: t('view.cancel.explanation_THSR_On_the_day_of_departure'),
          color: danger,
        },
      ]}
    />
  );
}
