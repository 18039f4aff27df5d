import { useLocale } from '@/core/locale';
import { NoResultPage } from './NoResultPage';

/** Stands in place of what a member has, when it can't be loaded: nobody must take it for lost. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocale();
  return (
    <NoResultPage
      image={require('../../../assets/images/error.png')}
      title={t('error_msg.title.unknown_error')}
      isSubTitleVisible={false}
      onPress={onRetry}
    />
  );
}
