import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { EmptyText } from './NoReviews.styles';

/** Stands where reviews would, in the middle of what holds it. */
export function NoReviews() {
  const { t } = useLocale();
  return (
    <>
      <Icon name="pen" size={56} color={colors.neutral[5]} gapWidth={0} />
      <EmptyText>{t('view.review.wording.be_the_first_to_review')}</EmptyText>
    </>
  );
}
