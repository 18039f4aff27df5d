import { useLocale } from '@/core/locale';
import { NoResultPage } from '@/ui/widgets/NoResultPage';

/** Stands in place of stays that can't be loaded. */
export function ListFailure({ isOffline = false }: { isOffline?: boolean }) {
  const { t } = useLocale();
  if (isOffline) {
    return (
      <NoResultPage
        image={require('../../../../../assets/images/no_internet.png')}
        title={t('error_msg.title.no_internet_connection')}
        subtitle={t('error_msg.desc.plz_check_connection')}
      />
    );
  }
  return (
    <NoResultPage
      image={require('../../../../../assets/images/error.png')}
      title={t('error_msg.title.unknown_error')}
      subtitle={t('error_msg.desc.return_to_the_correct_page')}
      back
    />
  );
}
