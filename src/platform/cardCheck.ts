export interface CardCheck {
  cardNumber: string;
  dueMonth: string;
  dueYear: string;
  ccv: string;
}

/** Whether the last digit fits the others, as in every card number. */
export function passesLuhn(digits: string): boolean {
  let sum = 0;
  for (const [index, digit] of [...digits].reverse().entries()) {
    const value = Number(digit) * (index % 2 === 1 ? 2 : 1);
    sum += value > 9 ? value - 9 : value;
  }
  return sum % 10 === 0;
}

/** What a card processor checks before it asks any bank. */
export function isCardAcceptable({ cardNumber, dueMonth, dueYear, ccv }: CardCheck, now: Date): boolean {
  const month = Number(dueMonth);
  const year = 2000 + (Number(dueYear) % 100);
  return (
    /^\d{13,19}$/.test(cardNumber) &&
    passesLuhn(cardNumber) &&
    /^\d{3,4}$/.test(ccv) &&
    month >= 1 &&
    month <= 12 &&
    // A card is good until the end of its month.
    new Date(year, month, 1) > now &&
    // The stand-in's one card that the SDK itself turns down.
    !cardNumber.endsWith('0069')
  );
}

/** A one-time stand-in for a way to pay, as the payment API takes it. It never holds the card number. */
export function createPaymentKey(form: 'prime' | 'nonce', kind: string, lastFour: string): string {
  const random = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) => byte.toString(16).padStart(2, '0'));
  return [form, kind, lastFour, 'TW', random.join('')].join('.');
}
