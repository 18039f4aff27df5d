import { toDigit } from '@/core/utils';
import { type TappayCard, TappayLib } from '@/data/payment';
import { phoneParseByCallingCode } from '@/ui/form/phoneValidators';
import type { CardFields } from './cardRules';

type Callbacks = { onSuccess: (answer?: unknown) => void; onError: (reason?: unknown) => void };

/** An operation of the gateway's SDK as a promise. */
export function askGateway<Answer>(start: (callbacks: Callbacks) => void): Promise<Answer> {
  return new Promise((resolve, reject) =>
    start({ onSuccess: (answer) => resolve(answer as Answer), onError: (reason) => reject(reason) }),
  );
}

interface CardPrime {
  prime: string;
  cardInfo?: { countrycode?: string };
}

/** What the gateway takes in place of the card, for one payment; nothing for a card that it turns down. */
export async function getCardPrime(fields: CardFields) {
  const card: TappayCard = {
    cardNumber: fields.cardNumber,
    dueMonth: toDigit(Number(fields.cardMonth)),
    dueYear: fields.cardYear,
    ccv: fields.cardCcv,
  };
  const { isValid } = await askGateway<{ isValid: boolean }>((callbacks) => TappayLib.validate({ card, ...callbacks }));
  if (!isValid) return null;
  const { prime, cardInfo } = await askGateway<CardPrime>((callbacks) =>
    TappayLib.getDirectPayPrime({ card, ...callbacks }),
  );
  return { prime, cardHolder: getCardHolder(fields), cardInfo: { countryCode: cardInfo?.countrycode } };
}

/** The card for orders that Braintree charges in place of the gateway. */
export function getBraintreeCard({ cardNumber, cardMonth, cardYear, cardCcv }: CardFields, amount: number | undefined) {
  const month = toDigit(Number(cardMonth));
  return {
    number: cardNumber,
    expirationDate: `${month}/${cardYear}`,
    expirationMonth: month,
    expirationYear: cardYear,
    cvv: cardCcv,
    amount: String(amount),
  };
}

export function getCardHolder({ cardHolderNameEn, cardHolderEmail, cardHolderPhoneNumber }: CardFields) {
  const { callingCode, number } = cardHolderPhoneNumber;
  const phone = number.trim() ? phoneParseByCallingCode(callingCode, number.trim()) : null;
  return {
    nameEn: cardHolderNameEn.trim(),
    email: cardHolderEmail.trim() || null,
    phone: phone && { country: phone.countryCallingCode, number: phone.nationalNumber },
  };
}
