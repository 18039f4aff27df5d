import { type RefObject, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { envConfig } from '@/core/config';
import { dateLibrary, type MessageKey } from '@/core/locale';
import { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import { type CardCheckName, type CardFields, CONTACT_REQUIRED, createCreditCardValidator } from './cardRules';

export type Warnings = Partial<Record<CardCheckName, MessageKey | ''>>;

const EMPTY: CardFields = {
  cardNumber: '',
  cardMonth: '',
  cardYear: '',
  cardCcv: '',
  cardHolderNameEn: '',
  cardHolderPhoneNumber: { callingCode: '+886', number: '' },
  cardHolderEmail: '',
};

/** Developers pay with the gateway's published test card. */
const getTestCard = (): Partial<CardFields> =>
  envConfig.ENV === 'development' && envConfig.TEST_CARD_NUMBER
    ? {
        cardNumber: envConfig.TEST_CARD_NUMBER,
        cardMonth: '1',
        cardYear: dateLibrary().add(1, 'year').format('YY'),
        cardCcv: envConfig.TEST_CARD_CCV,
      }
    : {};

/**
 * What the guest writes about a card. Its number and security code live as long as the screen, and nowhere else; the
 * other fields are kept while the guest is in a wallet.
 */
export function useCardForm(channel: string, restored?: { fields?: Partial<CardFields>; warnings?: Warnings }) {
  const [{ fields, warnings }, setForm] = useState(() => ({
    fields: { ...EMPTY, ...getTestCard(), ...restored?.fields },
    warnings: restored?.warnings ?? {},
  }));
  const validator = createCreditCardValidator(channel);
  const { registerFieldRef, scrollToFirstError } = useFormErrorScroll();

  return {
    registerFieldRef,
    fields,
    warnings,
    change(part: Partial<CardFields>) {
      const isContact = 'cardHolderPhoneNumber' in part || 'cardHolderEmail' in part;
      const isSettled = ([name, warning]: [string, unknown]) =>
        name in part || (isContact && warning === CONTACT_REQUIRED);
      setForm((form) => ({
        fields: { ...form.fields, ...part },
        warnings: Object.fromEntries(Object.entries(form.warnings).filter((entry) => !isSettled(entry))),
      }));
    },
    /** Looks at one field, which the guest has just left. */
    check(name: keyof CardFields) {
      setForm((form) => ({
        ...form,
        warnings: { ...form.warnings, [name]: validator[name]({ [name]: form.fields[name] }) },
      }));
    },
    /** Looks at the whole form, shows what is wrong, and says whether the card can be paid with. */
    checkAll(page: RefObject<ScrollViewInstance | null>): boolean {
      const found: Warnings = Object.fromEntries(Object.entries(validator).map(([name, rule]) => [name, rule(fields)]));
      setForm((form) => ({ ...form, warnings: found }));
      const cardYear = found.cardYear || found.cardYearMonth;
      scrollToFirstError({ ...found, cardYear }, page);
      return Object.values(found).every((warning) => warning === '');
    },
  };
}

export type CardForm = ReturnType<typeof useCardForm>;
