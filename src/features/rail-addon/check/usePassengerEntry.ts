import { type UseFormReturn, useFormContext } from 'react-hook-form';

import { COUNTRY_TW } from '@/core/utils';
import type { CustomerInfoRecord } from '@/data/http';
import {
  type BasePassengerFieldValues,
  mapBaseCustomerInfoPayload,
  mapBasePassengerFieldValues,
} from '@/data/rules/rail';
import { getKindFields } from '@/features/rail-tickets/blocks/passengerValues';
import {
  type CheckFormValues,
  CONSUMER_FIELD_KEY_BASE,
  PASSENGER_FIELD_KEY_BASE,
  passengersDuplicateCheckSchema,
} from './checkFormSchema';
import { NOBODY } from './checkRecords';

/** A person with the names that go with the nationality, and without the others: the form refuses both at once. */
function toPerson(countryIsoCode: string, known?: BasePassengerFieldValues) {
  const names = getKindFields(countryIsoCode).map((field) => [field, known?.[field] ?? '']);
  return { countryIsoCode, isTW: countryIsoCode === COUNTRY_TW, ...Object.fromEntries(names) };
}

/** What a passenger's block does to the form besides filling in one field. */
export const usePassengerEntry = (index: number) => createPassengerEntry(useFormContext<CheckFormValues>(), index);

function createPassengerEntry(form: UseFormReturn<CheckFormValues>, index: number) {
  const path = `${PASSENGER_FIELD_KEY_BASE}.${index}` as const;
  const getEntry = () => form.getValues(path);
  const getFields = () => getKindFields(getEntry().countryIsoCode);

  function replace(person: ReturnType<typeof toPerson>) {
    form.setValue(path, { ...person, ticketEligibility: getEntry().ticketEligibility });
  }

  /** An id that came twice, or no longer does, shows at every passenger who has it. */
  function checkPassengersDuplicate() {
    const passengers = form.getValues(PASSENGER_FIELD_KEY_BASE);
    const hasDuplicates = !passengersDuplicateCheckSchema.safeParse(passengers).success;
    const ids = passengers.flatMap((passenger, place) => {
      const field = passenger.isTW ? ('personalId' as const) : ('passportId' as const);
      const value = passenger[field];
      return value?.trim() ? [{ name: `${PASSENGER_FIELD_KEY_BASE}.${place}.${field}` as const, value }] : [];
    });
    if (hasDuplicates) for (const { name, value } of ids) form.setValue(name, value, { shouldTouch: true });
    if (ids.length > 0) void form.trigger(ids.map(({ name }) => name));
  }

  return {
    checkPassengersDuplicate,

    fill(traveller: CustomerInfoRecord) {
      const known = mapBasePassengerFieldValues(traveller);
      const fields = getKindFields(known.countryIsoCode).map((field) => `${path}.${field}` as const);
      // Where the guest has been before, what is missing shows at once.
      const judged = fields.filter((field) => {
        const { isTouched, invalid } = form.getFieldState(field);
        return isTouched || invalid;
      });
      form.clearErrors(path);
      replace(toPerson(known.countryIsoCode, known));
      for (const field of fields) form.setValue(field, form.getValues(field), { shouldTouch: true });
      if (judged.length > 0) void form.trigger(judged);
      checkPassengersDuplicate();
    },

    clear() {
      for (const field of getFields()) form.resetField(`${path}.${field}`);
      form.clearErrors(path);
      replace(toPerson(NOBODY.countryIsoCode));
      checkPassengersDuplicate();
    },

    changeNationality(countryIsoCode: string, traveller?: CustomerInfoRecord) {
      if (countryIsoCode === getEntry().countryIsoCode) return;
      replace(toPerson(countryIsoCode, traveller && mapBasePassengerFieldValues(traveller)));
      form.clearErrors(path);
      checkPassengersDuplicate();
    },

    /** Copied once: the purchaser's later changes stay with the purchaser. */
    inheritName(isOn: boolean) {
      const [, lastNameField, firstNameField] = getFields();
      const { lastName, firstName } = form.getValues(CONSUMER_FIELD_KEY_BASE);
      const shown = { shouldTouch: true, shouldValidate: true };
      form.setValue(`${path}.${lastNameField}`, isOn ? lastName : '', shown);
      form.setValue(`${path}.${firstNameField}`, isOn ? firstName : '', shown);
    },

    validate: () => form.trigger([path]),

    getTraveller: () => mapBaseCustomerInfoPayload(getEntry()),
  };
}
