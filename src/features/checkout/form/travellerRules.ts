import { dateLibrary } from '@/core/locale';
import { COUNTRY_TW, isValidTWID } from '@/core/utils';
import type { CustomerFieldQuestion } from '@/data/http';
import {
  CHECK_CUSTOMER_FIELD_TYPE,
  LOCATION_TYPE,
  type processShowGuestInformationField,
} from '@/data/rules/customerFields';
import { REWRITE } from '@/data/rules/orderTables';
import {
  TICKET_CHILD_AGE_LIMIT,
  TICKET_FREE_CHILD_AGE_LIMIT,
  TICKET_SENIOR_AGE_LIMIT,
  TICKET_TYPE_WITH_FREE_CHILD,
} from '@/data/rules/rail';
import type { THSRPassengerValues } from './checkFormValues';
import {
  type Answers,
  chosen,
  email,
  englishFirstName,
  englishLastName,
  isFilled,
  noticeRead,
  phoneOf,
  type Rule,
  type RuleTable,
  required,
  sameEmail,
  when,
} from './validation';

// The rules of the blocks that only some products have. Each builder lists them for as many people or questions as
// there are.

/** The same rules for each entry of a list: `consumers.0.firstName`, `consumers.0.lastName`, … */
function forEach(list: string, count: number, getRules: (index: number) => RuleTable): RuleTable {
  return Object.fromEntries(
    Array.from({ length: count }, (_, index) => index).flatMap((index) =>
      Object.entries(getRules(index)).map(([field, rule]) => [`${list}.${index}.${field}`, rule]),
    ),
  );
}

export const handleGetConsumerValidator = (count: number): RuleTable =>
  forEach('consumers', count, () => ({
    firstName: englishFirstName,
    lastName: englishLastName,
    birthDate: chosen,
    countryCode: chosen,
    gender: chosen,
  }));

/** One guest a room. The first room's is the purchaser unless somebody else was filled in. */
export function handleHalcyraGuestValidator(roomCount: number): RuleTable {
  const first = ({ residents }: Answers) => residents?.[0];
  const isSomebodyElse = (answers: Answers) => first(answers)?.rewrite !== REWRITE.FALSE;
  return forEach('residents', roomCount, (room): RuleTable => {
    if (room > 0) return { firstName: englishFirstName, lastName: englishLastName };
    return {
      firstName: when(isSomebodyElse, englishFirstName),
      lastName: when(isSomebodyElse, englishLastName),
      'phoneNumber.number': when(
        isSomebodyElse,
        phoneOf((answers) => first(answers)?.phoneNumber?.countryCode),
      ),
      email: when(isSomebodyElse, email),
      emailCheck: when(
        (answers) => isSomebodyElse(answers) && !answers.isLoggedIn,
        sameEmail((answers) => first(answers)?.email),
      ),
    };
  });
}

const isTaiwanese = (passenger?: Pick<THSRPassengerValues, 'countryIsoCode'>) =>
  passenger?.countryIsoCode === COUNTRY_TW;

/** Every passenger needs a ticket in their own name, so no id may come twice. */
function isDuplicate(index: number, passengers: THSRPassengerValues[]) {
  const getId = (passenger: THSRPassengerValues) =>
    (isTaiwanese(passenger) ? passenger.personalId : passenger.passportId)?.trim();
  const passenger = passengers[index]!;
  const id = getId(passenger);
  return (
    !!id &&
    passengers.some(
      (other, place) => place !== index && isTaiwanese(other) === isTaiwanese(passenger) && getId(other) === id,
    )
  );
}

/** Whether somebody born on this day may travel with the ticket on that one. */
export function isAgeRight(ticketType: string, birthDate: string, travelDate: string): boolean {
  const turns = (age: number) => dateLibrary(birthDate).add(age, 'year');
  switch (ticketType) {
    case TICKET_TYPE_WITH_FREE_CHILD.CHILD:
      return turns(TICKET_CHILD_AGE_LIMIT).isAfter(travelDate, 'day');
    case TICKET_TYPE_WITH_FREE_CHILD.FREE_CHILD:
      return turns(TICKET_FREE_CHILD_AGE_LIMIT).isAfter(travelDate, 'day');
    case TICKET_TYPE_WITH_FREE_CHILD.SENIOR:
      return !turns(TICKET_SENIOR_AGE_LIMIT).isAfter(travelDate, 'day');
    default:
      return true;
  }
}

/** `ticketCount` in the order in which the passengers are listed. */
export function handleTHSRHolidayValidator({
  ticketCount,
  outboundDate = '',
}: {
  ticketCount: Record<string, number>;
  outboundDate?: string;
}): RuleTable {
  const ticketTypes = Object.entries(ticketCount).flatMap(([type, count]) => Array<string>(count).fill(type));
  return forEach('thsrPassengers', ticketTypes.length, (index) => {
    const isLocal = ({ thsrPassengers }: Answers) => isTaiwanese(thsrPassengers?.[index]);
    const isForeign = (answers: Answers) => !isLocal(answers);
    const isTwice = ({ thsrPassengers = [] }: Answers) => isDuplicate(index, thsrPassengers);
    const personalId: Rule = (value, answers) => {
      if (!isFilled(value)) return 'requiredField';
      if (!isValidTWID(String(value))) return 'isValidTWID';
      return isTwice(answers) ? 'duplicatePassengerId' : '';
    };
    const passportId: Rule = (value, answers) =>
      required(value, answers) || (isTwice(answers) ? 'duplicatePassengerId' : '');
    const birthDate: Rule = (value, answers) =>
      chosen(value, answers) ||
      (isAgeRight(ticketTypes[index]!, String(value), outboundDate) ? '' : 'invalidTicketAge');
    return {
      firstName: when(isLocal, required),
      lastName: when(isLocal, required),
      personalId: when(isLocal, personalId),
      firstNameEn: when(isForeign, englishFirstName),
      lastNameEn: when(isForeign, englishLastName),
      passportId: when(isForeign, passportId),
      birthDate,
      countryIsoCode: chosen,
      gender: chosen,
    };
  });
}

const isBlank = (value: unknown) => !isFilled(value) || (typeof value === 'string' && value.trim() === '');

const passportNumber: Rule = (value) => {
  if (isBlank(value)) return 'requiredField';
  return /^[A-Za-z0-9]+$/.test(String(value)) ? '' : 'invalidFormat';
};

type Options = unknown[] | null | undefined;

/** Where there is nothing to choose, the guest could never go on. */
const chosenAmong = (options: Options): Rule => when(() => options?.length, chosen);

type Questions = Pick<CustomerFieldQuestion, 'type' | 'options'>[] | null | undefined;

const answersTo = (path: string, questions: Questions): RuleTable =>
  forEach(path, questions?.length ?? 0, (index) => ({
    answer: (value, answers) => {
      const { type, options } = questions![index]!;
      if (type === CHECK_CUSTOMER_FIELD_TYPE.QUIZ) return isBlank(value) ? 'requiredField' : '';
      return type === CHECK_CUSTOMER_FIELD_TYPE.CHOICE ? chosenAmong(options)(value, answers) : '';
    },
  }));

export function handleGetGuestValidator({
  totalCount,
  guestCustomQuestionsField,
  fieldVisibility,
}: {
  totalCount: number;
  guestCustomQuestionsField?: { options?: Questions } | null;
  fieldVisibility: ReturnType<typeof processShowGuestInformationField>;
}): RuleTable {
  const { showNameCh, showNameEn, showBirthDate, showNationality, showGender, showPassportNumber } = fieldVisibility;
  return forEach('guests', totalCount, () => ({
    ...(showNameCh && { firstNameCh: required, lastNameCh: required }),
    ...(showNameEn && { firstName: englishFirstName, lastName: englishLastName }),
    ...(showBirthDate && { birthDate: chosen }),
    ...(showNationality && { countryCode: chosen }),
    ...(showGender && { gender: chosen }),
    ...(showPassportNumber && { passportNumber }),
    ...answersTo('customQuestions', guestCustomQuestionsField?.options),
  }));
}

export const handleContactInformationValidator = (): RuleTable => ({
  'contactInformation.firstName': englishFirstName,
  'contactInformation.lastName': englishLastName,
  'contactInformation.phoneNumber.number': phoneOf(
    ({ contactInformation }) => contactInformation?.phoneNumber.callingCode,
  ),
  'contactInformation.email': email,
  'contactInformation.sns.type': chosen,
  'contactInformation.sns.id': when(({ contactInformation }) => contactInformation?.sns.type, required),
});

export const handleTourGuideLanguageValidator = (): RuleTable => ({ 'tourGuideLanguage.languageId': chosen });

function getLocationRules(
  path: string,
  options: Options,
  getType: (answers: Answers) => number | undefined,
): RuleTable {
  const hasFixedTime = (answers: Answers) => Number(getType(answers)) === LOCATION_TYPE.FIXED_TIME_AND_LOCATION;
  const hasOwnTime = (answers: Answers) => !hasFixedTime(answers);
  const hasOwnAddress = (answers: Answers) => Number(getType(answers)) === LOCATION_TYPE.CUSTOM_TIME_AND_LOCATION;
  return {
    [`${path}.time`]: when(hasFixedTime, chosenAmong(options)),
    [`${path}.location`]: when((answers) => !hasOwnAddress(answers), chosenAmong(options)),
    [`${path}.hour`]: when(hasOwnTime, chosen),
    [`${path}.minute`]: when(hasOwnTime, chosen),
    [`${path}.address`]: when(hasOwnAddress, required),
  };
}

export const handlePickUpLocationValidator = (options: Options) =>
  getLocationRules('pickUpLocation', options, ({ pickUpLocationType }) => pickUpLocationType);

export const handleDropOffLocationValidator = (options: Options) =>
  getLocationRules('dropOffLocation', options, ({ dropOffLocationType }) => dropOffLocationType);

export const handleCustomQuestionsValidator = (questions: Questions) => answersTo('customQuestions', questions);

export const handleCheckCustomerPoliciesValidator = (policies: unknown[] = []): RuleTable =>
  forEach('checkCustomerPolicies', policies.length, () => ({ isAccepted: noticeRead }));
