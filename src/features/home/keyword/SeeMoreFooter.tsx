import { useLocale } from '@/core/locale';
import {
  ScrollFooter,
  ScrollFooterGradient,
  ScrollFooterIcon,
  ScrollFooterText,
} from '@/features/search/blocks/seeMoreFooter.styles';

/** Lies over the end of a list that goes on below. */
export function SeeMoreFooter() {
  const { t } = useLocale();
  return (
    <ScrollFooter testID="see-more-footer" pointerEvents="none">
      <ScrollFooterGradient />
      <ScrollFooterIcon />
      <ScrollFooterText>{t('index_search_accommodation.see_more')}</ScrollFooterText>
    </ScrollFooter>
  );
}
