/*
 * Shows the terms as a main title, an introductory line and one block for each entry of a fixed
 * table of translation keys.
 */
import { useLocale } from '@/core/locale';
import { TextSection } from '../TextSection';

/**
 * Each pair is a title key and a body key, drawn in this order. The title key also serves as the
 * React key, so it must not occur twice.
 */
const TERMS_SECTIONS = [
  ['term.section_title.statement', 'term.section_content.statement'],
  ['term.section_title.terms_of_use', 'term.section_content.terms_of_use'],
  ['term.section_title.liability_disclaimer', 'term.section_content.liability_disclaimer'],
  ['term.section_title.guest_platform_agreement', 'term.section_content.guest_platform_agreement'],
  ['term.section_title.credit_card_liability_disclaimer', 'term.section_content.credit_card_liability_disclaimer'],
  ['term.section_title.ip_right', 'term.section_content.ip_right'],
  ['term.section_title.compensation', 'term.section_content.compensation'],
  ['term_section_title_statement_2', 'term_section_content_statement_2'],
] as const;

export function Terms() {
  const { t } = useLocale();
  // The gap of 8 goes below every block but the last: of eight, indexes 0 to 6 get it, and index 7
  // gets `false`, which React Native ignores as a style.
  return (
    <TextSection testID="terms">
      <TextSection.MainTitle style={{ paddingBottom: 0 }}>{t('drawer.option.title.terms')}</TextSection.MainTitle>
      <TextSection.Paragraph style={{ marginTop: 8, paddingHorizontal: 16, paddingBottom: 16 }}>
        {t('term.title.term_and_condition')}
      </TextSection.Paragraph>
      {TERMS_SECTIONS.map(([title, content], index) => (
        <TextSection.ContentBlock key={title} style={index < TERMS_SECTIONS.length - 1 && { marginBottom: 8 }}>
          <TextSection.Title>{t(title)}</TextSection.Title>
          <TextSection.Markdown>{t(content)}</TextSection.Markdown>
        </TextSection.ContentBlock>
      ))}
    </TextSection>
  );
}
