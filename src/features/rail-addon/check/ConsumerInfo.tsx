/*
 * Draws the purchaser's part of the contact form: two name boxes, a phone number and an email
 * address that can't be edited. The bnb in the checkout context and the locale decide which names
 * are asked for and in what order. The text boxes bind to the surrounding form by their path,
 * while the phone is one object value that two callbacks replace as a whole. Both the form
 * provider and the checkout provider must stand above it.
 */
import { useController, useFormContext } from 'react-hook-form';

import { LOCALE_ZH_TW, useLocale } from '@/core/locale';
import { getCountryInfoById } from '@/core/utils';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { Wrapper } from '@/ui/form/checkPage.styles';
import { PhoneNumberInput } from '@/ui/form/PhoneNumberInput';
import { CheckFormSection } from './CheckFormSection';
import { type CheckFormValues, CONSUMER_FIELD_KEY_BASE } from './checkFormSchema';
import { RHFControlledTextCombo } from './RHFControlledTextCombo';
import { useTHSRUpsellingCheckContext } from './THSRUpsellingCheckContext';

/**
 * The fields are the same two as in LOCAL_NAMES, so the choice of list changes labels and order
 * but not where the texts are kept.
 */
const ENGLISH_NAMES = [
  {
    field: 'firstName',
    label: 'check.subtitle.first_name_in_english',
    placeholder: 'check.subtitle.same_as_passport',
  },
  { field: 'lastName', label: 'check.subtitle.last_name_in_english', placeholder: 'check.subtitle.same_as_passport' },
] as const;

const LOCAL_NAMES = [
  { field: 'lastName', label: 'check.subtitle.last_name', placeholder: 'check.form_wording.input_last_name' },
  { field: 'firstName', label: 'check.subtitle.first_name', placeholder: 'check.form_wording.input_first_name' },
] as const;

/** Who books the tickets. */
export function ConsumerInfo() {
  const { t, locale } = useLocale();
  const { bnb } = useTHSRUpsellingCheckContext();
  const isHalcyra = bnb.partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  const isLocal = bnb.address?.country?.secName === 'Taiwan' && locale === LOCALE_ZH_TW;
  // The Halcyra partner gets English names whatever the rest says. Otherwise an activity gets the
  // local names in any language, and another bnb gets them only in Taiwan and in zh-TW. A
  // Taiwanese bnb read in another language makes isLocal false and so ends at ENGLISH_NAMES.
  const names = isHalcyra || (!bnb.isActivity && !isLocal) ? ENGLISH_NAMES : LOCAL_NAMES;

  return (
    <CheckFormSection
      testID="representative-section"
      title={t(isHalcyra ? 'check_block_title_info' : 'check.title.your_info')}
    >
      {names.map(({ field, label, placeholder }, index) => (
        <Wrapper key={field} $isFirst={index === 0}>
          <RHFControlledTextCombo
            name={`${CONSUMER_FIELD_KEY_BASE}.${field}`}
            label={t(label)}
            placeholder={t(placeholder)}
          />
        </Wrapper>
      ))}
      <Wrapper>
        <ConsumerPhone />
      </Wrapper>
      <Wrapper>
        <RHFControlledTextCombo
          name={`${CONSUMER_FIELD_KEY_BASE}.email`}
          label={t('check.subtitle.email')}
          placeholder={t('check.form_wording.please_enter_email')}
          keyboardType="email-address"
          returnKeyType="done"
          disabled
        />
      </Wrapper>
    </CheckFormSection>
  );
}

const PHONE = `${CONSUMER_FIELD_KEY_BASE}.phoneNumber` as const;

function ConsumerPhone() {
  const { t, tServer } = useLocale();
  const { setValue } = useFormContext<CheckFormValues>();
  // The form needs `ref` to move the focus here when validation fails.
  const {
    field: { ref, value: phone },
    fieldState,
  } = useController<CheckFormValues, typeof PHONE>({ name: PHONE });

  function changeCountry(countryId: string) {
    const country = getCountryInfoById(countryId);
    // An id that matches no country leaves the old calling code as it was.
    if (!country) return;
    // The spread keeps the number typed so far. The three country fields change together, so that
    // they go on describing the same country.
    const changed = {
      ...phone,
      countryId: Number(countryId),
      countryIsoCode: country.code.toUpperCase(),
      phoneCountryCode: country.countryCode,
    };
    // The right country may be all that the number lacked.
    setValue(PHONE, changed, { shouldValidate: fieldState.invalid });
  }

  // A change of the number is validated at once, a change of country only while an error already
  // stands. Picking the country first therefore brings no complaint about a number not yet typed.
  return (
    <PhoneNumberInput
      testID={PHONE}
      fieldName={PHONE}
      ref={ref}
      labelTitle={t('check.subtitle.cell_phone_number')}
      phoneNumber={phone.number}
      callingCode={phone.phoneCountryCode}
      showErrorMessage={fieldState.error !== undefined}
      errorMessage={tServer(fieldState.error?.message)}
      onPhoneNumberChange={(number) =>
        setValue(PHONE, { ...phone, number }, { shouldTouch: true, shouldValidate: true })
      }
      onPhoneCountryIdChange={changeCountry}
    />
  );
}
