import type { CustomerInfoRecord } from '@/data/http';
import {
  EMPTY_PASSENGER,
  getKindFields,
  hasValidationErrors,
  mapCustomerInfoPayload,
  mapPassengerFieldValues,
  PASSENGER_FIELDS,
  type PassengerField,
  type PassengerFieldValues,
} from '@/features/rail-tickets/blocks/passengerValues';
import { useFormErrorContext } from '@/ui/form/FormErrorContext';
import { useCheckForm } from '../form/CheckFormContext';
import type { CheckForm } from '../form/createCheckForm';

const isGiven = (text: string) => text.trim() !== '';

/** What a passenger's block does to the form besides filling in one field. */
export const usePassengerForm = (index: number, onChange: ChangeField) =>
  createPassengerForm(useCheckForm(), index, onChange, useFormErrorContext().showErrors);

type ChangeField = (value: unknown, fieldPath: string) => void;

function createPassengerForm(
  form: CheckForm,
  index: number,
  onChange: ChangeField,
  showErrors?: (errors: object) => void,
) {
  const path = `thsrPassengers.${index}` as const;

  const getPassenger = () => form.getValues().thsrPassengers![index]!;

  /** These fields show what is wrong with them from now on, and the passenger's others don't. */
  function touchOnly(fields: readonly PassengerField[]) {
    for (const field of PASSENGER_FIELDS) {
      form.setFieldTouched(`${path}.${field}`, fields.includes(field), false);
    }
    return form.validateForm();
  }

  /** An id that came twice, or no longer does, shows at every passenger who has it. */
  function triggerDuplicateCheck() {
    for (const [place, { personalId, passportId }] of (form.getValues().thsrPassengers ?? []).entries()) {
      const isThisOne = place === index;
      if (!isThisOne && !isGiven(personalId) && !isGiven(passportId)) continue;
      form.setFieldTouched(`thsrPassengers.${place}.personalId`, isThisOne || isGiven(personalId), false);
      form.setFieldTouched(`thsrPassengers.${place}.passportId`, isThisOne || isGiven(passportId), false);
    }
    form.validateForm();
  }

  function replace(values: Partial<PassengerFieldValues> & { isTW?: boolean }) {
    const { id, ticketType } = getPassenger();
    form.setFieldValue(path, { ...EMPTY_PASSENGER, ...values, id, ticketType });
  }

  return {
    triggerDuplicateCheck,

    /** Fields that appear are filled from the saved traveller, where one was chosen; those that stay keep their texts. */
    changeNationality(countryIsoCode: string, traveller?: CustomerInfoRecord) {
      const before = getKindFields(getPassenger().countryIsoCode);
      const after = getKindFields(countryIsoCode);
      onChange(countryIsoCode, `${path}.countryIsoCode`);
      if (before !== after) {
        const known = traveller && mapPassengerFieldValues(traveller);
        for (const field of before) onChange('', `${path}.${field}`);
        for (const field of after) onChange(known?.[field] ?? '', `${path}.${field}`);
      }
      triggerDuplicateCheck();
    },

    clearPassenger() {
      replace({ isTW: true });
      triggerDuplicateCheck();
      touchOnly([]);
    },

    fillPassenger(traveller: CustomerInfoRecord) {
      replace(mapPassengerFieldValues(traveller));
    },

    /** A traveller who lacks something shows it at once. */
    showWhatIsMissing() {
      triggerDuplicateCheck();
      touchOnly(['birthDate', 'gender', 'countryIsoCode', ...getKindFields(getPassenger().countryIsoCode)]);
    },

    /** Copied once: the purchaser's later changes stay with the purchaser. */
    inheritName(isOn: boolean) {
      const [, lastNameField, firstNameField] = getKindFields(getPassenger().countryIsoCode);
      const { lastName, firstName } = form.getValues();
      onChange(isOn ? lastName : '', `${path}.${lastNameField}`);
      onChange(isOn ? firstName : '', `${path}.${firstNameField}`);
      touchOnly([lastNameField, firstNameField]);
    },

    /** A traveller can be saved without a birth date and a gender. */
    async validateTraveller() {
      const needed = ['countryIsoCode', ...getKindFields(getPassenger().countryIsoCode)] as const;
      const errors = touchOnly(needed);
      if (!hasValidationErrors(errors, path, ['birthDate', 'gender'])) return true;
      const names = needed.map((field) => `${path}.${field}` as const);
      showErrors?.(Object.fromEntries(names.map((name) => [name, errors[name]])));
      return false;
    },

    getTraveller: () => mapCustomerInfoPayload(getPassenger()),
  };
}
