import type { RefObject } from 'react';

import { useLocale } from '@/core/locale';
import type { CheckCustomerField, CountryRecord, CustomerFieldQuestion } from '@/data/http';
import { processShowGuestInformationField } from '@/data/rules/customerFields';
import * as Check from '@/ui/form/checkPage.styles';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';
import { CustomQuestion } from './CustomQuestion';
import { TravellerEntries } from './TravellerEntries';

type CheckCustomerGuestProps = {
  totalConsumerCount: number;
  guestInformationField: CheckCustomerField<number> | null;
  guestCustomQuestionsField: CheckCustomerField<CustomerFieldQuestion> | null;
  countries: CountryRecord[];
  flashMessageRef: RefObject<FlashMessageHandle | null>;
};

/** What the supplier wants to know of every guest. */
export function CheckCustomerGuest({
  totalConsumerCount,
  guestInformationField,
  guestCustomQuestionsField,
  countries,
  flashMessageRef,
}: CheckCustomerGuestProps) {
  const { t } = useLocale();
  return (
    <>
      <Check.Title>{t('activity_customer_info_page_guest_info_title')}</Check.Title>
      <TravellerEntries
        list="guests"
        count={totalConsumerCount}
        asked={processShowGuestInformationField(guestInformationField?.options)}
        nationalities={{
          options: countries.map(({ isoCode }) => isoCode.toUpperCase()),
          labels: countries.map(({ name }) => name),
        }}
        flashMessageRef={flashMessageRef}
        renderQuestions={(guest) =>
          guestCustomQuestionsField?.options?.map((question, index) => (
            <CustomQuestion key={index} question={question} name={`guests.${guest}.customQuestions.${index}.answer`} />
          ))
        }
      />
    </>
  );
}
