import { useLocale } from '@/core/locale';
import type { CountryRecord } from '@/data/http';
import { Checkbox } from '@/ui/form/Checkbox';
import * as Check from '@/ui/form/checkPage.styles';
import { PhoneNumberInput } from '@/ui/form/PhoneNumberInput';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { PASSPORT_HINT_POPOVER_ID } from '@/ui/popover';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import { CheckTextField } from './CheckTextField';
import { ContactEmail } from './ContactEmail';
import { Fields } from './guestBlocks.styles';

const DEFAULT_CALLING_CODE = '+886';

const CHANNELS = { options: ['1', '2', '3'], labels: ['Line', 'WhatsApp', 'WeChat'] };

/** Whom the supplier can reach during the trip. */
export function ContactInformation({ countries }: { countries: CountryRecord[] }) {
  const { t } = useLocale();
  const form = useCheckForm();
  const { value: isSamePurchaser = false } = useCheckField('contactInformation.isSamePurchaser');

  function copyPurchaser(isSame: boolean) {
    const { contactInformation, firstName, lastName, email, phoneNumber, callingCode, country } = form.getValues();
    if (!contactInformation) return;
    form.setFieldValue('contactInformation', {
      ...contactInformation,
      isSamePurchaser: isSame,
      firstName: isSame ? firstName : '',
      lastName: isSame ? lastName : '',
      email: isSame ? email : '',
      phoneNumber: isSame
        ? { number: phoneNumber, callingCode, countryId: country }
        : { ...contactInformation.phoneNumber, number: '' },
    });
  }

  return (
    <>
      <Check.Title>{t('check_block_guest_info_contact_person')}</Check.Title>
      <Fields testID="check-contact-person">
        <Checkbox
          testID="check-same-purchaser"
          fieldName="contactInformation.isSamePurchaser"
          title={t('check_guest.info_same_purchaser')}
          defaultValue={isSamePurchaser}
          paddingVertical="0"
          paddingHorizon="0"
          onChange={copyPurchaser}
        />
        <CheckTextField
          name="contactInformation.lastName"
          labelTitle={t('check_block_guest_info_last_name')}
          placeholder={t('check_block_guest_info_last_name_placeholder')}
          popoverId={PASSPORT_HINT_POPOVER_ID}
        />
        <CheckTextField
          name="contactInformation.firstName"
          labelTitle={t('check_block_guest_info_first_name')}
          placeholder={t('check_block_guest_info_first_name_placeholder')}
          popoverId={PASSPORT_HINT_POPOVER_ID}
        />
        <Phone countries={countries} />
        <ContactEmail />
      </Fields>
      <Check.Divider />
      <Check.Wrapper>
        <Check.Title $hasSubTitle>{t('member.contact_property_alternative_information')}</Check.Title>
        <Check.SubTitle>{t('check.wording.alternative_more_info')}</Check.SubTitle>
        <Messaging />
      </Check.Wrapper>
    </>
  );
}

function Phone({ countries }: { countries: CountryRecord[] }) {
  const { t } = useLocale();
  const form = useCheckForm();
  const { value: number, error } = useCheckField('contactInformation.phoneNumber.number');
  const { value: callingCode } = useCheckField('contactInformation.phoneNumber.callingCode');

  function chooseCountry(countryId: string) {
    const country = countries.find(({ id }) => id === Number(countryId));
    form.setFieldValue('contactInformation.phoneNumber.countryId', countryId, false);
    form.setFieldValue('contactInformation.phoneNumber.callingCode', country?.phoneCountryCode ?? DEFAULT_CALLING_CODE);
  }

  return (
    <PhoneNumberInput
      testID="check-contactInformation.phoneNumber"
      fieldName="contactInformation.phoneNumber.number"
      labelTitle={t('check.subtitle.cell_phone_number')}
      phoneNumber={number}
      callingCode={callingCode}
      showErrorMessage={!!error}
      errorMessage={error}
      onPhoneNumberChange={(text) => form.setFieldValue('contactInformation.phoneNumber.number', text)}
      onPhoneCountryIdChange={chooseCountry}
      onBlur={() => form.setFieldTouched('contactInformation.phoneNumber.number')}
    />
  );
}

function Messaging() {
  const { t } = useLocale();
  const form = useCheckForm();
  const { value: type, error } = useCheckField('contactInformation.sns.type');
  return (
    <Fields>
      <SelectorPicker
        {...CHANNELS}
        testID="check-contactInformation.sns.type"
        fieldName="contactInformation.sns.type"
        labelTitle={t('check.title.alternative_contant_channel')}
        placeholder={t('check.droplist_wording.please_select')}
        value={type}
        showErrorMessage={!!error}
        errorMessage={error}
        onChange={(channel) => form.setFieldValue('contactInformation.sns.type', channel)}
      />
      {!!type && (
        <CheckTextField
          name="contactInformation.sns.id"
          labelTitle={t('check_block_guest_info_sns_id')}
          placeholder={t('check.form_wording.please_enter_your_id')}
        />
      )}
    </Fields>
  );
}
