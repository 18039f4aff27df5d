import type { RefObject } from 'react';

import * as Check from '@/ui/form/checkPage.styles';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';
import type { PersonalInfoProps } from '../form/checkSteps';
import { CheckCustomerGuest } from './CheckCustomerGuest';
import { ContactInformation } from './ContactInformation';
import { CustomQuestions } from './CustomQuestions';
import { LocationSelector } from './LocationSelector';
import { TourGuideLanguage } from './TourGuideLanguage';

type CheckCustomerSectionProps = Pick<PersonalInfoProps, 'checkCustomerInfo' | 'countries'> & {
  totalConsumerCount: number;
  flashMessageRef: RefObject<FlashMessageHandle | null>;
};

/** All that the product's supplier asks for. What is accepted rather than answered comes in the second step. */
export function CheckCustomerSection({
  checkCustomerInfo: info,
  countries,
  totalConsumerCount,
  flashMessageRef,
}: CheckCustomerSectionProps) {
  return (
    <>
      {!!(info.showCheckCustomerGuest || info.showCheckCustomerGuestCustomQuestions) && (
        <Check.Section>
          <CheckCustomerGuest
            totalConsumerCount={totalConsumerCount}
            guestInformationField={info.guestInformationField}
            guestCustomQuestionsField={info.guestCustomQuestionsField}
            countries={countries}
            flashMessageRef={flashMessageRef}
          />
        </Check.Section>
      )}
      {!!info.showContactInformation && (
        <Check.Section>
          <ContactInformation countries={countries} />
        </Check.Section>
      )}
      {!!info.showTourGuideLanguage && (
        <Check.Section>
          <TourGuideLanguage tourGuideField={info.tourGuideLanguageField} />
        </Check.Section>
      )}
      {!!info.showPickUpLocation && (
        <Check.Section>
          <LocationSelector locationField={info.pickUpLocationField} locationType="pickUp" />
        </Check.Section>
      )}
      {!!info.showDropOffLocation && (
        <Check.Section>
          <LocationSelector locationField={info.dropOffLocationField} locationType="dropOff" />
        </Check.Section>
      )}
      {!!info.showCustomQuestions && (
        <Check.Section>
          <CustomQuestions checkCustomerFields={info.customQuestionsField?.options ?? []} />
        </Check.Section>
      )}
    </>
  );
}
