import { useLocale } from '@/core/locale';
import { RefundPolicyButtonBase } from './RefundPolicyButtonBase';

/** Stays with rail tickets all have the same terms. */
export function THSRRefundPolicyButton({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  return (
    <RefundPolicyButtonBase
      buttonText={t('view.wording.check_cancel_policy')}
      iconType="exclamation"
      onPress={onPress}
    />
  );
}
