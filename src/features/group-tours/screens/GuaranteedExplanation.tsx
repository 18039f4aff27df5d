/*
 * Shows three translated paragraphs: one for guaranteed departures, one for nearly guaranteed ones
 * and a closing one. It needs no data beyond the current locale.
 */
import { useLocale } from '@/core/locale';
import { Block, Paragraph, Strong } from './GuaranteedExplanation.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    GuaranteedExplanation: { title?: string };
  }
}

/** What it means that a departure is guaranteed, or nearly. Also a screen of its own. */
export function GuaranteedExplanation() {
  const { t } = useLocale();
  // Each paragraph is joined from separate messages, because the bold part needs its own nested
  // text element. The order of the pieces is therefore fixed here and not by the translations.
  return (
    <Block testID="guaranteed-explanation">
      <Paragraph>
        <Strong>{t('view_git_block_inblock_explanation_guaranteed_bold')}</Strong>
        {t('view_git_block_inblock_explanation_guaranteed_app')}
      </Paragraph>
      <Paragraph>
        <Strong>{t('view_git_block_inblock_explanation_nearly_guaranteed_bold')}</Strong>
        {t('view_git_block_inblock_explanation_nearly_guaranteed_app')}
      </Paragraph>
      <Paragraph>
        {t('view_git_block_inblock_explanation_content_app1')}
        <Strong>{t('view_git_block_inblock_explanation_content_bold')}</Strong>
        {t('view_git_block_inblock_explanation_content_app2')}
      </Paragraph>
    </Block>
  );
}
