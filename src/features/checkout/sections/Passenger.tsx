import type { RefObject } from 'react';
import { View } from 'react-native';

import { dateLibrary, type MessageKey, useLocale } from '@/core/locale';
import type { CountryRecord, CustomerInfoRecord } from '@/data/http';
import { GENDER } from '@/data/rules/orderTables';
import { PassengerIdentity } from '@/features/rail-tickets/blocks/PassengerIdentity';
import { FieldTitle, PassengerWrapper, RadioButtonGroupWrapper } from '@/features/rail-tickets/blocks/passenger.styles';
import { NAME_FIELDS, type NameField } from '@/features/rail-tickets/blocks/passengerTexts';
import { getKindFields } from '@/features/rail-tickets/blocks/passengerValues';
import { THSRCustomerInfoButton } from '@/features/rail-tickets/blocks/THSRCustomerInfoButton';
import { BIRTHDATE_RANGE } from '@/features/travellers/blocks/customerInfo';
import { useMemberCustomerInfoList } from '@/features/travellers/blocks/useMemberCustomerInfo';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { InputField } from '@/ui/form/InputField';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { PASSPORT_HINT_POPOVER_ID } from '@/ui/popover';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';
import { useCheckField, useCheckValues } from '../form/CheckFormContext';
import { usePassengerForm } from './usePassengerForm';

export type PassengerFormProps = {
  countries: CountryRecord[];
  flashMessageRef: RefObject<FlashMessageHandle | null>;
  onChange: (value: unknown, fieldPath: string) => void;
  onBlur: (fieldPath: string) => void;
};

type PassengerProps = PassengerFormProps & {
  index: number;
  isLast: boolean;
  /** No other passenger has the purchaser's name. */
  canInherit: boolean;
  isInheriting: boolean;
  /** The saved traveller behind this passenger; none until the first choice, an empty text once it was taken back. */
  selectedCustomerInfoId?: string;
  /** Those behind the other passengers. */
  usedCustomerInfoIds: number[];
  onInheritChange: (index: number, isOn: boolean) => void;
  onInheritEnd: () => void;
  onSelectedCustomerChanged: (index: number, id: string) => void;
};

/**
 * One rail passenger. Members fill it in from the travellers that they keep. `Passenger` of the rail add-on asks the same
 * on another form: mend both.
 */
export function Passenger({
  countries,
  flashMessageRef,
  onChange,
  onBlur,
  index,
  isLast,
  canInherit,
  isInheriting,
  selectedCustomerInfoId,
  usedCustomerInfoIds,
  onInheritChange,
  onInheritEnd,
  onSelectedCustomerChanged,
}: PassengerProps) {
  const { ticketType, countryIsoCode } = useCheckValues(({ thsrPassengers }) => ({
    ticketType: thsrPassengers?.[index]?.ticketType ?? '',
    countryIsoCode: thsrPassengers?.[index]?.countryIsoCode ?? '',
  }));
  const passengerForm = usePassengerForm(index, onChange);

  const path = `thsrPassengers.${index}` as const;
  const { data: travellers = [], refetch } = useMemberCustomerInfoList();
  const customerInfoId = selectedCustomerInfoId ? Number(selectedCustomerInfoId) : undefined;

  function chooseTraveller(traveller?: CustomerInfoRecord) {
    const id = traveller?.id === undefined ? '' : String(traveller.id);
    if (traveller) passengerForm.fillPassenger(traveller);
    else passengerForm.clearPassenger();
    onSelectedCustomerChanged(index, id);
    if (traveller && selectedCustomerInfoId !== undefined && selectedCustomerInfoId !== id) {
      passengerForm.showWhatIsMissing();
    }
  }

  function changeNationality(code: string, traveller?: CustomerInfoRecord) {
    // Names of another kind are not the purchaser's, and would be locked as if they were.
    if (isInheriting && getKindFields(code) !== getKindFields(countryIsoCode)) onInheritEnd();
    passengerForm.changeNationality(code, traveller);
  }

  return (
    <PassengerWrapper testID={`passenger-${index}`} $isLast={isLast}>
      <PassengerIdentity
        index={index}
        ticketType={ticketType}
        countries={countries}
        countryIsoCode={countryIsoCode}
        countryFieldName={`${path}.countryIsoCode`}
        countryTestID={`check-${path}.countryIsoCode`}
        canInherit={canInherit}
        isInheriting={isInheriting}
        customerInfoId={customerInfoId}
        usedCustomerInfoIds={usedCustomerInfoIds}
        onInheritChange={(isOn) => {
          passengerForm.inheritName(isOn);
          onInheritChange(index, isOn);
        }}
        onTravellerChange={chooseTraveller}
        onNationalityChange={changeNationality}
      />
      {getKindFields(countryIsoCode).map((field, place) => (
        <PassengerText
          key={field}
          path={`${path}.${field}`}
          {...NAME_FIELDS[field]}
          // The id comes first; the names after it may be the purchaser's.
          editable={!(isInheriting && place > 0)}
          onChange={onChange}
          onBlur={onBlur}
        />
      ))}
      <BirthDate path={`${path}.birthDate`} onChange={onChange} onBlur={onBlur} />
      <Gender path={`${path}.gender`} onChange={onChange} />
      <THSRCustomerInfoButton
        customerInfoId={customerInfoId}
        customerInfoList={travellers}
        flashMessageRef={flashMessageRef}
        passengerIndex={index}
        validateField={passengerForm.validateTraveller}
        onPress={passengerForm.getTraveller}
        onSelectedCustomerChanged={onSelectedCustomerChanged}
        onAddCustomerInfoSuccess={(payload) => {
          passengerForm.fillPassenger(payload);
          passengerForm.triggerDuplicateCheck();
        }}
        onUpdateSuccess={(kind) => {
          if (kind === 'add') onInheritEnd();
          refetch();
        }}
      />
    </PassengerWrapper>
  );
}

type FieldProps<Field extends string> = Pick<PassengerFormProps, 'onChange' | 'onBlur'> & {
  path: `thsrPassengers.${number}.${Field}`;
};

type PassengerTextProps = FieldProps<NameField> & {
  label: MessageKey;
  placeholder: MessageKey;
  hasHint?: boolean;
  editable: boolean;
};

function PassengerText({ path, label, placeholder, hasHint, editable, onChange, onBlur }: PassengerTextProps) {
  const { t } = useLocale();
  const { value, error } = useCheckField(path);
  return (
    <InputField
      testID={`check-${path}`}
      fieldName={path}
      labelTitle={t(label)}
      placeholder={t(placeholder)}
      popoverId={hasHint ? PASSPORT_HINT_POPOVER_ID : undefined}
      editable={editable}
      autoCapitalize={path.endsWith('.personalId') ? 'characters' : 'none'}
      value={value}
      showErrorMessage={!!error}
      errorMessage={error}
      onChange={(text) => onChange(text, path)}
      onBlur={() => onBlur(path)}
    />
  );
}

function BirthDate({ path, onChange, onBlur }: FieldProps<'birthDate'>) {
  const { t } = useLocale();
  const { value, error } = useCheckField(path);
  return (
    <SelectorPicker
      isDatePicker
      testID={`check-${path}`}
      fieldName={path}
      labelTitle={t('check.block_guest.info_date_of_birth')}
      placeholder={t('check.droplist_wording.please_select')}
      value={value}
      datePickerProps={{ ...BIRTHDATE_RANGE, ...(value && { date: dateLibrary(value).toDate() }) }}
      showErrorMessage={!!error}
      errorMessage={error}
      onChange={(date) => onChange(dateLibrary(date).format('YYYY-MM-DD'), path)}
      onBlur={() => onBlur(path)}
    />
  );
}

function Gender({ path, onChange }: Omit<FieldProps<'gender'>, 'onBlur'>) {
  const { t } = useLocale();
  const { value, error } = useCheckField(path);
  return (
    <View>
      <FieldTitle>{t('check_guest.info_gender.title')}</FieldTitle>
      <ErrorMessage isShow={error}>{error}</ErrorMessage>
      <RadioButtonGroupWrapper>
        <RadioButtonGroup
          testIDPrefix={`check-${path}`}
          fieldName={path}
          selectedValue={value}
          radioButtons={[
            { title: t('check.block_guest.info_gender.male'), value: GENDER.MALE },
            { title: t('check.block_guest.info_gender.female'), value: GENDER.FEMALE },
          ]}
          onChange={(gender) => onChange(gender, path)}
        />
      </RadioButtonGroupWrapper>
    </View>
  );
}
