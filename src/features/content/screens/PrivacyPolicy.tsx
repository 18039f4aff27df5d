import { Fragment } from 'react';

import { useLocale } from '@/core/locale';
import { TextSection } from '../TextSection';

const PRIVACY_POLICY_SECTIONS = [
  ['privacy.section_title.user_privacy_statement', 'privacy.section_content.user_privacy_statement'],
  ['privacy.section_title.user_data_collection', 'privacy.section_content.user_data_collection'],
  ['privacy.section_title.cookie', 'privacy.section_content.cookie'],
  ['privacy.section_title.user_data_storage', 'privacy.section_content.user_data_storage'],
  ['privacy.section_title.external_links', 'privacy.section_content.external_links'],
  ['privacy.section_title.user_data_delete', 'privacy.section_content.user_data_delete'],
  ['privacy.section_title.teenager', 'privacy.section_content.teenager'],
  ['privacy.section_title.privacy_terms_revise', 'privacy.section_content.privacy_terms_revise'],
  ['privacy.section_title.contact_us', 'privacy.section_content.contact_us'],
] as const;

export function PrivacyPolicy() {
  const { t } = useLocale();
  return (
    <TextSection testID="privacy-policy">
      <TextSection.MainTitle>{t('drawer.option.title.privacy')}</TextSection.MainTitle>
      <TextSection.ContentBlock>
        {PRIVACY_POLICY_SECTIONS.map(([title, content], index) => (
          <Fragment key={title}>
            {index > 0 && <TextSection.Divider />}
            <TextSection.Title>{t(title)}</TextSection.Title>
            <TextSection.Markdown>{t(content)}</TextSection.Markdown>
          </Fragment>
        ))}
      </TextSection.ContentBlock>
    </TextSection>
  );
}
