/*
 * Draws a button that flips showOriginal, with a credit line beneath it that has a logo set into
 * the text. The state belongs to the caller: a press only hands the opposite value to
 * setShowOriginal, and the wording changes when the new prop arrives.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useLocale } from '@/core/locale';
import { Button } from '@/ui/widgets/Button';
import { Credit, CreditText, GoogleLogo, Wrapper } from './TranslationButton.styles';

export type TranslationButtonProps = {
  showOriginal: boolean;
  setShowOriginal: (showOriginal: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/** Switches reviews between the guest's own words and the translation. */
export function TranslationButton({ showOriginal, setShowOriginal, style }: TranslationButtonProps) {
  const { t, getLocaleName } = useLocale();
  const language = getLocaleName();
  const credit = showOriginal
    ? t('view.review.button.translate_via_google', { language })
    : t('view.review.button.translation_powered_by_google');
  // The word GOOGLE in the translated text marks where the logo goes. "Powered by GOOGLE" gives
  // "Powered by " and an empty rest, which is not rendered; a text without the word is shown
  // whole, before the logo.
  const [before, after] = credit.split('GOOGLE');
  return (
    <Wrapper style={style}>
      <Button type="outline" isFluid testID="translation-button" onPress={() => setShowOriginal(!showOriginal)}>
        {showOriginal
          ? t('view.review.button.translate_into', { language })
          : t('view.review.button.show_original_language')}
      </Button>
      <Credit>
        {!!before && <CreditText>{before}</CreditText>}
        <GoogleLogo source={require('../../../../assets/images/google.png')} accessibilityLabel="Google" />
        {!!after && <CreditText>{after}</CreditText>}
      </Credit>
    </Wrapper>
  );
}
