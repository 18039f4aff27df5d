import { PAYMENT_METHOD_BRAINTREE, PAYMENT_METHOD_TAP_PAY } from '@/core/config';
import type { MessageKey } from '@/core/locale';
import { isEmailValid, isPastYearMonth, isValidCardHolderNameEn } from '@/core/utils';
import { passesLuhn } from '@/platform/cardCheck';
import { phoneValidateByCallingCode } from '@/ui/form/phoneValidators';

export interface CardFields {
  /** Digits without blanks. */
  cardNumber: string;
  /** "1" to "12" */
  cardMonth: string;
  /** Two digits. */
  cardYear: string;
  cardCcv: string;
  cardHolderNameEn: string;
  cardHolderPhoneNumber: { callingCode: string; number: string };
  cardHolderEmail: string;
}

/** The expiry has a check of its own besides those of its two fields. */
export type CardCheckName = keyof CardFields | 'cardYearMonth';

const LIMITS = { cardHolderNameEnMaxLength: 45, cardHolderEmailMaxLength: 40 };

/** How long the fields may be, by card channel. */
export const rules: Record<string, typeof LIMITS> = {
  [PAYMENT_METHOD_TAP_PAY]: LIMITS,
  [PAYMENT_METHOD_BRAINTREE]: LIMITS,
};

// Visa, Mastercard, JCB, American Express, Diners Club, Discover, UnionPay and Maestro.
const CARD_SCHEMES = [
  /^4(\d{12}|\d{15}|\d{18})$/,
  /^(5[1-5]\d{2}|222[1-9]|22[3-9]\d|2[3-6]\d{2}|27[01]\d|2720)\d{12}$/,
  /^35(2[89]|[3-8]\d)\d{12,15}$/,
  /^3[47]\d{13}$/,
  /^3(0[0-5]|[689]\d)\d{11,16}$/,
  /^(6011|65\d{2}|64[4-9]\d)\d{12,15}$/,
  /^62\d{12,17}$/,
  /^(5[06789]|6)\d{10,17}$/,
];

const isCardNumber = (number: string) => CARD_SCHEMES.some((scheme) => scheme.test(number)) && passesLuhn(number);

const FORMAT_ERROR = 'payment.form_wording.format_error';
const MUST_SELECT = 'payment.error_message.please_select';
/** Stands at both contacts, until the guest has begun to give either. */
export const CONTACT_REQUIRED = 'payment.form_wording.please_enter_card_holder_contact';

type Values = Partial<CardFields>;
type Rule = (values: Values) => MessageKey | '';

// A field that is checked alone may stay empty: only both together say that no contact was given.
function isWithoutContact({ cardHolderPhoneNumber: phone, cardHolderEmail: email }: Values): boolean {
  return phone !== undefined && email !== undefined && !phone.number.trim() && !email.trim();
}

/** The checks of the card form. Each gives the key of what is wrong, or an empty text. */
export function createCreditCardValidator(channel: string): Record<CardCheckName, Rule> {
  const { cardHolderNameEnMaxLength, cardHolderEmailMaxLength } = rules[channel] ?? LIMITS;
  return {
    cardNumber: ({ cardNumber = '' }) => (isCardNumber(cardNumber) ? '' : FORMAT_ERROR),
    cardMonth: ({ cardMonth }) => (cardMonth ? '' : MUST_SELECT),
    cardYear: ({ cardYear }) => (cardYear ? '' : MUST_SELECT),
    cardYearMonth: ({ cardYear, cardMonth }) =>
      cardYear !== undefined && cardMonth !== undefined && isPastYearMonth(Number(cardYear), Number(cardMonth))
        ? ''
        : FORMAT_ERROR,
    cardCcv: ({ cardCcv = '' }) => (cardCcv.length >= 3 ? '' : FORMAT_ERROR),
    cardHolderNameEn: ({ cardHolderNameEn = '' }) => {
      const name = cardHolderNameEn.trim();
      return isValidCardHolderNameEn(name) && name.length <= cardHolderNameEnMaxLength ? '' : FORMAT_ERROR;
    },
    cardHolderPhoneNumber: (values) => {
      if (isWithoutContact(values)) return CONTACT_REQUIRED;
      const { callingCode = '', number = '' } = values.cardHolderPhoneNumber ?? {};
      const isValid = !number.trim() || phoneValidateByCallingCode(callingCode, number.trim());
      return isValid ? '' : 'payment.form_wording.please_enter_valid_mobile';
    },
    cardHolderEmail: (values) => {
      if (isWithoutContact(values)) return CONTACT_REQUIRED;
      const email = values.cardHolderEmail?.trim() ?? '';
      const isValid = !email || (isEmailValid(email) && email.length <= cardHolderEmailMaxLength);
      return isValid ? '' : 'payment.form_wording.please_enter_valid_email';
    },
  };
}
