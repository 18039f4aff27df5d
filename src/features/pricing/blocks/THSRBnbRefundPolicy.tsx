/*
 * Sets a translated title and explanation above THSRBnbRefundPolicyTimeline in one section; it
 * takes no props and hands none to the timeline.
 */
import { useLocale } from '@/core/locale';
import { Description, Section, Title } from '../refundBlocks.styles';
import { THSRBnbRefundPolicyTimeline } from '../THSRBnbRefundPolicyTimeline';

export function THSRBnbRefundPolicy() {
  const { t } = useLocale();
  return (
    <Section testID="thsr-bnb-refund-policy">
      <Title>{t('check.wording.cancel_policy')}</Title>
      <Description>{t('common.cancel_explaination')}</Description>
      <THSRBnbRefundPolicyTimeline />
    </Section>
  );
}
