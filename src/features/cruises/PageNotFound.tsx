import { useLocale } from '@/core/locale';
import { NoResultPage } from '@/ui/widgets/NoResultPage';

/** Nobody has written this page, or it can't be read. */
export function PageNotFound() {
  const { t } = useLocale();
  return (
    <NoResultPage
      image={require('../../../assets/images/error.png')}
      title={t('page_not_found_title')}
      subtitle={t('page_not_found_content')}
      back
    />
  );
}
