import { useLocale } from '@/core/locale';
import { Button } from '@/ui/widgets/Button';
import { Failure, SubTitle } from './PackageSection.styles';

type OffersFailureProps = { query: { isLoadingError: boolean; refetch: () => unknown } };

/** Says that a product's days or packages could not be read, which would look like nothing on sale, and asks again. */
export function OffersFailure({ query }: OffersFailureProps) {
  const { t } = useLocale();
  if (!query.isLoadingError) return null;
  return (
    <Failure>
      <SubTitle $isGrey>{t('alert.wording.unexpected_error')}</SubTitle>
      <Button isFluid type="outline" testID="product-reload-btn" onPress={query.refetch}>
        {t('error_msg.button.reload')}
      </Button>
    </Failure>
  );
}
