import type { MessageKey } from '@/core/locale';
import type { CheckCustomerField, CustomerFieldQuestion } from '@/data/http';

// What a product's supplier wants to know at checkout. The server names each field by a number.

export const GUEST_FIELDS = { GUEST_INFORMATION: 1, CUSTOM_QUESTIONS: 2 } as const;

export const ORDER_FIELDS = {
  CONTACT_INFORMATION: 1,
  TOUR_GUIDE_LANGUAGE: 2,
  PICK_UP_LOCATION: 3,
  DROP_OFF_LOCATION: 4,
  CUSTOM_QUESTIONS: 5,
  POLICY_OPTIONS: 6,
} as const;

export const GUEST_INFORMATION_FIELD = {
  NAME_CH: 1,
  NAME_EN: 2,
  BIRTHDATE: 3,
  NATIONALITY: 4,
  GENDER: 5,
  PASSPORT_NUMBER: 6,
} as const;

export const TOUR_LANGUAGE_ITEMS: Record<string, MessageKey> = {
  1: 'check_block_guest_info_guide_language_chinese',
  2: 'check_block_guest_info_guide_language_english',
  3: 'check_block_guest_info_guide_language_japanese',
  4: 'check_block_guest_info_guide_language_korean',
};

/** The messaging types of a contact person. */
export const SNS_TYPE_MAPPING: Record<string, string> = { 1: 'LINE', 2: 'WhatsApp', 3: 'WeChat' };

/** A pick-up or drop-off: at a fixed time and place, at one's own time, or at one's own time and address. */
export const LOCATION_TYPE = {
  FIXED_TIME_AND_LOCATION: 1,
  CUSTOM_TIME_FIXED_LOCATION: 2,
  CUSTOM_TIME_AND_LOCATION: 3,
} as const;

export const CHECK_CUSTOMER_FIELD_TYPE = { QUIZ: 'quiz', CHOICE: 'choice' } as const;

export interface LocationOption {
  time: string;
  location: string;
}

/** A kind that the app doesn't know asks for an own time and address, which every guest can give. */
export function getLocationType(field: Pick<CheckCustomerField, 'type'> | null | undefined): number {
  const type = Number(field?.type);
  return type === LOCATION_TYPE.FIXED_TIME_AND_LOCATION || type === LOCATION_TYPE.CUSTOM_TIME_FIXED_LOCATION
    ? type
    : LOCATION_TYPE.CUSTOM_TIME_AND_LOCATION;
}

type Fields = CheckCustomerField[] | null | undefined;

/** A later field with the same id replaces an earlier one. */
function findField<Option>(fields: Fields, id: number) {
  return (fields?.findLast((field) => Number(field.id) === id) ?? null) as CheckCustomerField<Option> | null;
}

export function processOrderFields(orderFields?: Fields) {
  const contactInformationField = findField(orderFields, ORDER_FIELDS.CONTACT_INFORMATION);
  const tourGuideLanguageField = findField<number>(orderFields, ORDER_FIELDS.TOUR_GUIDE_LANGUAGE);
  const pickUpLocationField = findField<LocationOption>(orderFields, ORDER_FIELDS.PICK_UP_LOCATION);
  const dropOffLocationField = findField<LocationOption>(orderFields, ORDER_FIELDS.DROP_OFF_LOCATION);
  const customQuestionsField = findField<CustomerFieldQuestion>(orderFields, ORDER_FIELDS.CUSTOM_QUESTIONS);
  const checkCustomerPoliciesField = findField<string>(orderFields, ORDER_FIELDS.POLICY_OPTIONS);
  return {
    contactInformationField,
    tourGuideLanguageField,
    pickUpLocationField,
    dropOffLocationField,
    customQuestionsField,
    checkCustomerPoliciesField,
    showContactInformation: contactInformationField !== null,
    // Without a language to choose, the guest could never go on.
    showTourGuideLanguage: !!tourGuideLanguageField?.options?.length,
    showPickUpLocation: pickUpLocationField !== null,
    showDropOffLocation: dropOffLocationField !== null,
    showCustomQuestions: customQuestionsField !== null,
    showCheckCustomerPolicies: checkCustomerPoliciesField !== null,
  };
}

export function processCheckCustomerFields(guestFields?: Fields) {
  const guestInformationField = findField<number>(guestFields, GUEST_FIELDS.GUEST_INFORMATION);
  const guestCustomQuestionsField = findField<CustomerFieldQuestion>(guestFields, GUEST_FIELDS.CUSTOM_QUESTIONS);
  return {
    guestInformationField,
    guestCustomQuestionsField,
    showCheckCustomerGuest: guestInformationField !== null,
    showCheckCustomerGuestCustomQuestions: guestCustomQuestionsField !== null,
  };
}

/** Which details are asked of every guest, by the options of the guest-information field. */
export function processShowGuestInformationField(options: number[] = []) {
  return {
    showNameCh: options.includes(GUEST_INFORMATION_FIELD.NAME_CH),
    showNameEn: options.includes(GUEST_INFORMATION_FIELD.NAME_EN),
    showBirthDate: options.includes(GUEST_INFORMATION_FIELD.BIRTHDATE),
    showNationality: options.includes(GUEST_INFORMATION_FIELD.NATIONALITY),
    showGender: options.includes(GUEST_INFORMATION_FIELD.GENDER),
    showPassportNumber: options.includes(GUEST_INFORMATION_FIELD.PASSPORT_NUMBER),
  };
}

export type CheckCustomerInfo = ReturnType<typeof processOrderFields> &
  ReturnType<typeof processCheckCustomerFields> &
  ReturnType<typeof processShowGuestInformationField>;

/** Whether there are answers that the guest confirms in the second step; policies are accepted one by one. */
export function hasAnswersToConfirm(fields?: {
  guestFields?: CheckCustomerField[];
  orderFields?: CheckCustomerField[];
}) {
  const { guestFields = [], orderFields = [] } = fields ?? {};
  return guestFields.length > 0 || orderFields.some(({ id }) => id !== ORDER_FIELDS.POLICY_OPTIONS);
}
