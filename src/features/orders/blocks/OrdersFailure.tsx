import { useLocale } from '@/core/locale';
import { NoResultPage } from '@/ui/widgets/NoResultPage';

/** Stands in place of orders that can't be loaded: a guest must not take them for lost. */
export function OrdersFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocale();
  return (
    <NoResultPage
      image={require('../../../../assets/images/error.png')}
      title={t('error_msg.title.unknown_error')}
      isSubTitleVisible={false}
      onPress={onRetry}
    />
  );
}
