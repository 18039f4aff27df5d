/*
 * Renders one block of inputs per traveller, each bound to the form by a path such as guests.0.
 * The asked flags decide which inputs appear. Logged-in members can also pick a saved traveller,
 * whose details are copied into the form at that place, and the place then remembers the
 * traveller's ID. That ID is shared by the selector above the inputs and the button below them, so
 * both speak of the same saved traveller.
 */
import { Fragment, type ReactNode, type RefObject } from 'react';
import { View } from 'react-native';

import { dateLibrary, useLocale } from '@/core/locale';
import type { CustomerInfoRecord } from '@/data/http';
import type { processShowGuestInformationField } from '@/data/rules/customerFields';
import { GENDER } from '@/data/rules/orderTables';
import { useAppSelector } from '@/data/store';
import { CustomerInfoSelector } from '@/features/travellers/blocks/CustomerInfoSelector';
import { useMemberCustomerInfoList } from '@/features/travellers/blocks/useMemberCustomerInfo';
import * as Check from '@/ui/form/checkPage.styles';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { FieldTitle, RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { PASSPORT_HINT_POPOVER_ID } from '@/ui/popover';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import { CheckTextField } from './CheckTextField';
import { CustomerInfoButton } from './CustomerInfoButton';
import { Fields } from './guestBlocks.styles';
import { useAppliedTravellers } from './useAppliedTravellers';

/**
 * These names are used as form paths, as test IDs and as keys of KNOWN_FIELDS, so they must match
 * the form's own field names.
 */
type TravellerList = 'consumers' | 'guests';
type TravellerPath = `${TravellerList}.${number}`;

/** What a saved traveller fills in. */
const KNOWN_FIELDS = {
  consumers: ['firstName', 'lastName', 'countryCode', 'gender', 'birthDate'],
  guests: [
    'firstNameCh',
    'lastNameCh',
    'firstName',
    'lastName',
    'countryCode',
    'gender',
    'birthDate',
    'passportNumber',
  ],
} as const satisfies Record<TravellerList, (keyof CustomerInfoRecord)[]>;

export type TravellerEntriesProps = {
  /** The list of the form that holds the travellers. */
  list: TravellerList;
  /**
   * How many blocks to show. It is independent of how many entries the form's list holds at the
   * moment.
   */
  count: number;
  /**
   * Flags for the details to ask for; a detail whose flag is off isn't rendered.
   */
  asked: ReturnType<typeof processShowGuestInformationField>;
  /** Country codes, and their names at the same places. */
  nationalities: { options: string[]; labels: string[] };
  flashMessageRef: RefObject<FlashMessageHandle | null>;
  /** What else is asked of the traveller at this place. */
  renderQuestions?: (index: number) => ReactNode;
};

/** The details of each traveller. Members fill them in from the travellers that they keep. */
export function TravellerEntries({
  list,
  count,
  asked,
  nationalities,
  flashMessageRef,
  renderQuestions,
}: TravellerEntriesProps) {
  const { t } = useLocale();
  const form = useCheckForm();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const { data: customerInfoList = [], refetch } = useMemberCustomerInfoList();
  // Holds which saved traveller was applied at which place, apart from the form's values. The form
  // itself gets only the copied details.
  const { appliedConsumers, usedInfoIds, updateConsumerInfoId } = useAppliedTravellers();
  // Saved travellers are offered only when at least one form of the name is asked for. Guests who
  // aren't logged in just get the plain inputs.
  const canKeepTravellers = isLoggedIn && (asked.showNameCh || asked.showNameEn);

  // Copies a saved traveller into the form and then notes its ID for this place, so that the
  // selector shows the choice and usedInfoIds can take it into account.
  function applyCustomerInfo(index: number, traveller?: CustomerInfoRecord) {
    // Without a traveller or its ID nothing is changed, neither the form nor the noted choice.
    if (traveller?.id === undefined) return;
    // Takes just the fields that this list knows; for consumers that leaves out the Chinese names
    // and the passport number. A field that the saved traveller lacks is still set, to undefined,
    // and so replaces what was typed.
    const known = Object.fromEntries(KNOWN_FIELDS[list].map((field) => [field, traveller[field]]));
    // The entry is replaced as a whole, so its present values are spread first; otherwise other
    // answers of this traveller would be lost. The optional reads cover a place that has no entry
    // yet. The cast is there because the path may be of either list, whose entries differ in type.
    form.setFieldValue(`${list}.${index}`, { ...form.getValues()[list]?.[index], ...known } as never);
    updateConsumerInfoId(index, traveller.id);
  }

  // The index ties everything together: with a count of 3, index 1 writes to consumers.1, is
  // titled number 2 and has a divider above it. The places never change order, so the index also
  // serves as the key. A count of 0 renders nothing.
  return Array.from({ length: count }, (_, index) => (
    <Fragment key={index}>
      {index > 0 && <Check.Divider />}
      <Fields testID={`${list}-${index}`} $isFirst={index === 0}>
        <Check.SubTitle $hasMarginBottom={false}>
          {t('check.block_guest.info_number', { number: index + 1 })}
        </Check.SubTitle>
        {!!canKeepTravellers && (
          <CustomerInfoSelector
            testID={`apply-traveller-${index}`}
            labelTitle={t('check_block_guest_info_choose_traveler')}
            customerInfoList={customerInfoList}
            usedInfoIds={usedInfoIds}
            value={appliedConsumers[index]}
            onChange={(traveller) => applyCustomerInfo(index, traveller)}
          />
        )}
        <Details path={`${list}.${index}`} asked={asked} nationalities={nationalities} />
        {renderQuestions?.(index)}
        {!!canKeepTravellers && (
          <CustomerInfoButton
            dataPath={list}
            consumerIndex={index}
            customerInfoId={appliedConsumers[index]}
            customerInfoList={customerInfoList}
            updateConsumerInfoId={updateConsumerInfoId}
            refetchCustomerInfoList={refetch}
            flashMessageRef={flashMessageRef}
          />
        )}
      </Fields>
    </Fragment>
  ));
}

/**
 * Renders the inputs for one traveller from the path alone, so it needn't know which list it works
 * on.
 */
function Details({
  path,
  asked,
  nationalities,
}: Pick<TravellerEntriesProps, 'asked' | 'nationalities'> & { path: TravellerPath }) {
  const { t } = useLocale();
  // The casts on the Chinese names and the passport number only satisfy the types, as those fields
  // are typed for guests. At run time the given path is used as it is, so these flags suit the
  // guests list.
  return (
    <>
      {!!asked.showNameCh && (
        <>
          <CheckTextField
            name={`${path}.lastNameCh` as `guests.${number}.lastNameCh`}
            labelTitle={t('activity_customer_info_page_guest_info_chinese_last_name')}
            placeholder={t('activity_customer_info_page_guest_info_chinese_last_name_placeholder')}
          />
          <CheckTextField
            name={`${path}.firstNameCh` as `guests.${number}.firstNameCh`}
            labelTitle={t('activity_customer_info_page_guest_info_chinese_first_name')}
            placeholder={t('activity_customer_info_page_guest_info_chinese_first_name_placeholder')}
          />
        </>
      )}
      {!!asked.showNameEn && (
        <>
          <CheckTextField
            name={`${path}.lastName`}
            labelTitle={t('check_block_guest_info_last_name')}
            placeholder={t('check_block_guest_info_last_name_placeholder')}
            popoverId={PASSPORT_HINT_POPOVER_ID}
          />
          <CheckTextField
            name={`${path}.firstName`}
            labelTitle={t('check_block_guest_info_first_name')}
            placeholder={t('check_block_guest_info_first_name_placeholder')}
            popoverId={PASSPORT_HINT_POPOVER_ID}
          />
        </>
      )}
      {!!asked.showBirthDate && <BirthDate path={path} />}
      {!!asked.showNationality && <Nationality path={path} nationalities={nationalities} />}
      {!!asked.showGender && <Gender path={path} />}
      {!!asked.showPassportNumber && (
        <CheckTextField
          name={`${path}.passportNumber` as `guests.${number}.passportNumber`}
          labelTitle={t('activity_customer_info_page_guest_info_passport_number_title')}
          placeholder={t('activity_customer_info_page_guest_info_passport_number_placeholder')}
        />
      )}
    </>
  );
}

/**
 * The form holds the birth date as text and not as a date: 5 March 1990 is stored as 1990/03/05.
 * Code that reads or compares it must expect that format.
 */
function BirthDate({ path }: { path: TravellerPath }) {
  const { t } = useLocale();
  const form = useCheckForm();
  // The error only decides whether a message is shown; the text is always the general request to
  // select something.
  const { value, error } = useCheckField(`${path}.birthDate`);
  return (
    <SelectorPicker
      isDatePicker
      testID={`check-${path}.birthDate`}
      fieldName={`${path}.birthDate`}
      labelTitle={t('check.block_guest.info_birth')}
      placeholder={t('check.droplist_wording.please_select')}
      value={value}
      showErrorMessage={!!error}
      errorMessage={t('check.droplist_wording.please_select')}
      onChange={(date) => form.setFieldValue(`${path}.birthDate`, dateLibrary(date).format('YYYY/MM/DD'))}
    />
  );
}

/**
 * The form stores the country's code, while the picker shows its name. Options and labels are
 * matched by place, so sorting or filtering one without the other would show wrong names.
 */
function Nationality({ path, nationalities }: { path: TravellerPath } & Pick<TravellerEntriesProps, 'nationalities'>) {
  const { t } = useLocale();
  const form = useCheckForm();
  const { value, error } = useCheckField(`${path}.countryCode`);
  return (
    <SelectorPicker
      {...nationalities}
      testID={`check-${path}.countryCode`}
      fieldName={`${path}.countryCode`}
      labelTitle={t('check.block_guest.info_nation')}
      placeholder={t('check.droplist_wording.please_select')}
      value={value}
      showErrorMessage={!!error}
      errorMessage={t('check.droplist_wording.please_select')}
      onChange={(code) => form.setFieldValue(`${path}.countryCode`, code)}
    />
  );
}

/**
 * Stores one of the GENDER values, the same field that a saved traveller fills in, so a copied
 * gender appears as the selected button.
 */
function Gender({ path }: { path: TravellerPath }) {
  const { t } = useLocale();
  const form = useCheckForm();
  // As with the pickers, the field's own error text isn't shown, only its presence counts.
  const { value, error } = useCheckField(`${path}.gender`);
  return (
    <View>
      <FieldTitle>{t('check.block_guest.info_gender')}</FieldTitle>
      <ErrorMessage isShow={error}>{t('check.droplist_wording.please_select')}</ErrorMessage>
      <Check.CheckboxWrap>
        <RadioButtonGroup
          testIDPrefix={`check-${path}.gender`}
          fieldName={`${path}.gender`}
          selectedValue={value}
          radioButtons={[
            { title: t('check.block_guest.info_gender.male'), value: GENDER.MALE },
            { title: t('check.block_guest.info_gender.female'), value: GENDER.FEMALE },
          ]}
          onChange={(gender) => form.setFieldValue(`${path}.gender`, gender)}
        />
      </Check.CheckboxWrap>
    </View>
  );
}
