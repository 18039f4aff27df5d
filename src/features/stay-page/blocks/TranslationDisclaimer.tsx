import { useLocale } from '@/core/locale';
import { MAP_COUNTRY_ID_TO_LOCALE } from '@/core/utils';
import type { Place } from '@/data/http';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { LanguageRow, LanguageText } from '../sections/checkInBlocks.styles';

/** Tells of machine translations, save to those who read a property's own language. */
export function TranslationDisclaimer({ bnbCountry }: { bnbCountry: Pick<Place, 'id'> }) {
  const { t, locale } = useLocale();
  if (MAP_COUNTRY_ID_TO_LOCALE[bnbCountry?.id] === locale) return null;
  return (
    <LanguageRow testID="translation-disclaimer">
      <Icon name="language" size={20} color={colors.neutral[7]} gapWidth={8} />
      <LanguageText>{t('view.block.text.translation')}</LanguageText>
    </LanguageRow>
  );
}
