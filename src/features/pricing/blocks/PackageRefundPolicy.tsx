/*
 * Draws a fixed cancellation notice from two translated texts; it takes no props, so no order data
 * reaches it.
 */
import { useLocale } from '@/core/locale';
import { Description, Section, Title } from '../refundBlocks.styles';

export function PackageRefundPolicy() {
  const { t } = useLocale();
  return (
    <Section testID="package-refund-policy">
      <Title>{t('view.title.cancelation_policy')}</Title>
      <Description>{t('conditional_cancel_policy_description')}</Description>
    </Section>
  );
}
