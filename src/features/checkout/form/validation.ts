import { type MessageKey, OvLocale } from '@/core/locale';
import { isEmailValid, isEnglish, isEnglishAndPunctuation, isValidUBN } from '@/core/utils';
import { COUPON_TYPE } from '@/data/rules/coupons';
import { getRemainingPeople } from '@/data/rules/roomDistribution';
import { phoneValidateByCallingCode } from '@/ui/form/phoneValidators';
import type { CheckFormValues } from './checkFormValues';
import { getValueByStringPath } from './createCheckForm';

export const CHECK_ERROR_MESSAGES = {
  requiredField: 'payment.form_wording.required_field',
  lastNameAscii: 'alert.wording.input_en_last_name',
  firstNameAscii: 'alert.wording.input_en_first_name',
  invalidEmail: 'check.form_wording.email_format_error',
  invalidPhoneNumber: 'alert.wording.input_valid_number',
  isValidTWID: 'activity_customer_info_page_err_msg_type',
  invalidUbn: 'check.block.inblock_wording.tax_id_no',
  invalidTicketAge: 'check_guest.info_age_error',
  emailIsDifferent: 'check.form_wording.email_is_different',
  notSelectCheckInTime: 'check.error_wording.select_checkin_time',
  notSelectSubsidy: 'check.subsidy.warning',
  notSelectAnnouncement: 'check.subsidy.agreement_warning',
  notReadNotice: 'check.error_wording.read_notice',
  notReadConsumerInfoChecked: 'check_block_guest_info_confirm_check_box_error_msg',
  notReadLodgingVoucher: 'general_empty_check_warning',
  notReadMotelPolicy: 'check.block.error_wording.read_motel_policy',
  notReadHourlyRentalPolicy: 'check.block.error_wording.read_hourly_rental_policy',
  hasRemainingPeople: 'check.error_wording.total_num_ppl_wrong',
  noSelectError: 'check.block_guest.info_nation.placeholder',
  notReadActivityTerm1: 'check.block.checkbox.read_activity.terms_err.msg',
  tlLincolnSpecialRequestNotEnglishError: 'alert.wording.input_special_request',
  disclaimerNotRead: 'check_block_checkbox_read_passport_err_msg',
  duplicatePassengerId: 'check_guest_info_duplicate_identity_id',
  invalidFormat: 'check_upselling_format_err',
  invalidParentOrderId: 'check_upselling_format_err',
} as const satisfies Record<string, MessageKey>;

/** What a rule says of a value; an empty text when there is nothing to say. */
export type Verdict = keyof typeof CHECK_ERROR_MESSAGES | '';

/** What the rules know besides the form's values. */
export interface CheckOptions {
  isLoggedIn?: boolean;
  /** Names must be in Latin letters. */
  isEnglishOnly?: boolean;
  isMotel?: boolean;
  isShortStay?: boolean;
  isLodgingVoucher?: boolean;
  adult?: number;
  child?: (number | string)[];
  /** The order can have the travel subsidy, so the guest is asked about it. */
  shouldValidateMoonSubsidy?: boolean;
  isActivity?: boolean;
  isCruise?: boolean;
  isTlLincoln?: boolean;
  isHalcyra?: boolean;
  isDisclaimerRequired?: boolean;
  isTHSRHoliday?: boolean;
  /** `LOCATION_TYPE` */
  pickUpLocationType?: number;
  dropOffLocationType?: number;
  /** A text, perhaps empty, for an add-on; absent for everything else. */
  parentOrderId?: string;
  /** The fees of the property that the guest has to know of, by name. */
  hotelFees?: string[];
}

/** The form's values under the options: an option hides a value of the same name. */
export type Answers = Omit<Partial<CheckFormValues>, keyof CheckOptions> & CheckOptions;

export type Rule = (value: unknown, answers: Answers) => Verdict;

/** Rules by the dotted path of their field. */
export type RuleTable = Record<string, Rule>;

/** Errors come under the same paths, in the language of the moment. */
export function generateValidate(rules: RuleTable, options: CheckOptions = {}) {
  return (values: Partial<CheckFormValues>): Record<string, string> => {
    const answers: Answers = { ...values, ...options };
    const errors: Record<string, string> = {};
    for (const [path, rule] of Object.entries(rules)) {
      const verdict = rule(getValueByStringPath(values, path), answers);
      if (verdict) errors[path] = OvLocale.t(CHECK_ERROR_MESSAGES[verdict]);
    }
    return errors;
  };
}

export const isFilled = (value: unknown) => value !== undefined && value !== null && value !== '';

const isEnglishName = (value: unknown) => isEnglish(String(value));

export const required: Rule = (value) => (isFilled(value) ? '' : 'requiredField');
export const chosen: Rule = (value) => (isFilled(value) ? '' : 'noSelectError');

const ticked =
  (verdict: Verdict): Rule =>
  (value) =>
    value === true ? '' : verdict;

export const noticeRead = ticked('notReadNotice');

/** Asks the rule only when the condition holds. */
export const when =
  (condition: (answers: Answers) => unknown, rule: Rule): Rule =>
  (value, answers) =>
    condition(answers) ? rule(value, answers) : '';

export const englishFirstName: Rule = (value, answers) =>
  required(value, answers) || (isEnglishName(value) ? '' : 'firstNameAscii');
export const englishLastName: Rule = (value, answers) =>
  required(value, answers) || (isEnglishName(value) ? '' : 'lastNameAscii');

const firstName: Rule = (value, answers) => (answers.isEnglishOnly ? englishFirstName : required)(value, answers);
const lastName: Rule = (value, answers) => (answers.isEnglishOnly ? englishLastName : required)(value, answers);

export const email: Rule = (value, answers) =>
  required(value, answers) || (isEmailValid(value as string) ? '' : 'invalidEmail');

export const sameEmail =
  (getEmail: (answers: Answers) => string | undefined): Rule =>
  (value, answers) =>
    email(value, answers) || (value === getEmail(answers) ? '' : 'emailIsDifferent');

export const phoneOf =
  (getCallingCode: (answers: Answers) => string | undefined): Rule =>
  (value, answers) =>
    required(value, answers) ||
    (phoneValidateByCallingCode(getCallingCode(answers) ?? '', String(value)) ? '' : 'invalidPhoneNumber');

const hasContact = ({ withContactInfo }: Answers) => withContactInfo;

const personalInfo: RuleTable = {
  lastName,
  firstName,
  phoneNumber: phoneOf(({ callingCode }) => callingCode),
  email,
  emailConfirm: when(
    ({ isLoggedIn }) => !isLoggedIn,
    sameEmail((answers) => answers.email),
  ),
  password: when(({ isLoggedIn }) => !isLoggedIn, required),
  withMoonSubsidy: (value, { shouldValidateMoonSubsidy }) =>
    shouldValidateMoonSubsidy && !isFilled(value) ? 'notSelectSubsidy' : '',
  acceptVaccinatedAnnouncement: when(
    ({ shouldValidateMoonSubsidy, isVaccinated }) => shouldValidateMoonSubsidy && isVaccinated,
    ticked('notSelectAnnouncement'),
  ),
  acceptMoonSubsidyAnnouncement: when(
    ({ shouldValidateMoonSubsidy, withMoonSubsidy }) => shouldValidateMoonSubsidy && withMoonSubsidy === 'true',
    ticked('notSelectAnnouncement'),
  ),
  instantMessageId: when(({ instantMessageType }) => instantMessageType, required),
  contactLastName: when(hasContact, lastName),
  contactFirstName: when(hasContact, firstName),
  contactPhoneNumber: when(
    hasContact,
    phoneOf(({ contactCallingCode }) => contactCallingCode),
  ),
  contactEmail: when(hasContact, email),
  parentOrderId: when(
    ({ parentOrderId }) => typeof parentOrderId === 'string',
    (value, answers) =>
      required(value, answers) || (/^[A-Za-z0-9]+$/.test(String(value)) ? '' : 'invalidParentOrderId'),
  ),
};

const orderRoom: Rule = (value, { adult = 0, child = [], isActivity, isHalcyra, isTHSRHoliday }) => {
  if (isTHSRHoliday || isActivity || isHalcyra) return '';
  const rooms = (value ?? []) as CheckFormValues['orderRoom'];
  return getRemainingPeople(adult, child.map(String), rooms).total > 0 ? 'hasRemainingPeople' : '';
};

const roomPolicy: Rule = (value, { isMotel, isShortStay }) => {
  if (value === true) return '';
  if (isMotel) return 'notReadMotelPolicy';
  return isShortStay ? 'notReadHourlyRentalPolicy' : '';
};

const checkinInfo: RuleTable = {
  ...personalInfo,
  // Guests of the partner programme are not asked for it.
  checkInTime: (value, { isActivity, isHalcyra }) =>
    isActivity || isHalcyra || isFilled(value) ? '' : 'notSelectCheckInTime',
  orderRoom,
  couponCode: when(({ couponType }) => couponType === COUPON_TYPE.MANUAL, required),
  ubn: when(
    ({ withUbn }) => withUbn,
    (value, answers) => required(value, answers) || (isValidUBN(String(value)) ? '' : 'invalidUbn'),
  ),
  acceptTerms1: (value, { isActivity }) => {
    if (value === true) return '';
    return isActivity ? 'notReadActivityTerm1' : 'notReadNotice';
  },
  acceptTerms2: noticeRead,
  acceptTerms3: roomPolicy,
  acceptDisclaimer: when(({ isDisclaimerRequired }) => isDisclaimerRequired, ticked('disclaimerNotRead')),
  acceptTHSRPolicy: when(({ isTHSRHoliday }) => isTHSRHoliday, noticeRead),
  acceptTermsLodgingVoucher: when(({ isLodgingVoucher }) => isLodgingVoucher, ticked('notReadLodgingVoucher')),
  specialRequest: (value, { isTlLincoln }) =>
    isTlLincoln && isFilled(value) && !isEnglishAndPunctuation(String(value))
      ? 'tlLincolnSpecialRequestNotEnglishError'
      : '',
};

export const CHECK_FORM_SCHEMAS = {
  personalInfo,
  checkinInfo,
  /** For a partner whose stays have notices of their own. */
  checkinInfoWithRtx: {
    ...checkinInfo,
    // A fee that the guest never touched is not agreed to either.
    rtxExtraHotelFees: (value, { hotelFees = [] }) => {
      const agreed = (value ?? {}) as Record<string, boolean>;
      return [...hotelFees, ...Object.keys(agreed)].every((name) => agreed[name]) ? '' : 'notReadNotice';
    },
    rtxPolicyRemarks: noticeRead,
    rtxCheckInInstructions: noticeRead,
  },
} satisfies Record<string, RuleTable>;

export const handleConsumerInfoCheckedValidator = (): RuleTable => ({
  isConsumerInfoChecked: ticked('notReadConsumerInfoChecked'),
});
