import { useLocale } from '@/core/locale';
import type { CustomerFieldQuestion } from '@/data/http';
import * as Check from '@/ui/form/checkPage.styles';
import { CustomQuestion } from './CustomQuestion';
import { Fields } from './guestBlocks.styles';

/** What the supplier asks once for the whole order. */
export function CustomQuestions({ checkCustomerFields }: { checkCustomerFields: CustomerFieldQuestion[] }) {
  const { t } = useLocale();
  return (
    <>
      <Check.Title>{t('activity_customer_info_page_others_title')}</Check.Title>
      <Fields>
        {checkCustomerFields.map((question, index) => (
          <CustomQuestion key={index} question={question} name={`customQuestions.${index}.answer`} />
        ))}
      </Fields>
    </>
  );
}
