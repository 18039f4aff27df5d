import { useLocale } from '@/core/locale';
import { RefundPolicyTimelineTemplate } from '../RefundPolicyTimelineTemplate';
import { Description, Section, Title } from '../refundBlocks.styles';
import { severityColorMapping } from './refundSteps';

/** The terms of rail tickets that were added to an order. */
export function THSRUpsellingRefundPolicy() {
  const { t } = useLocale();
  return (
    <Section testID="thsr-upselling-refund-policy">
      <Title>{t('check.wording.cancel_policy')}</Title>
      <Description>{t('common.cancel_explaination')}</Description>
      <THSRUpsellingRefundPolicyTimeline />
    </Section>
  );
}

export function THSRUpsellingRefundPolicyTimeline() {
  const { t } = useLocale();
  return (
    <RefundPolicyTimelineTemplate
      nodes={[
        {
          tip: t('pre-check_block_add_on_cancel_policy'),
          deadline: t('view.cancel.explanation_THSR_Within_3_days_before_departure'),
          color: severityColorMapping.warning,
        },
        {
          tip: t('view.cancel.explanation_THSR_no_refund'),
          deadline: t('view.cancel.explanation_THSR_On_the_day_of_departure'),
          color: severityColorMapping.danger,
        },
      ]}
    />
  );
}
