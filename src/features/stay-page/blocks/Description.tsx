import { decodeHTMLStrict } from 'entities/decode';

import { useLocale } from '@/core/locale';
import { htmlDecode } from '@/core/utils';
import { Block, BlockTitle } from '@/ui/widgets/detailPage';
import { ShowMoreText } from '@/ui/widgets/ShowMoreText';
import { Introduction } from '../sections/checkInBlocks.styles';

type DescriptionProps = { description?: string; legalLicenseId?: string };

/** A property in its own words. */
export function Description({ description, legalLicenseId }: DescriptionProps) {
  const { t } = useLocale();
  if (!description) return null;
  return (
    <Block>
      <BlockTitle>{t('view.title.minsu_introduction')}</BlockTitle>
      {!!legalLicenseId && (
        <Introduction>
          {t('view.wording.policy_number')}
          {legalLicenseId}
        </Introduction>
      )}
      {/* `htmlDecode` undoes what is escaped twice, `decodeHTMLStrict` knows every name, such as "&eacute;". */}
      <ShowMoreText text={decodeHTMLStrict(htmlDecode(description))} />
    </Block>
  );
}
