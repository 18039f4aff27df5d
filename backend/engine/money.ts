import type { Db } from '../db.ts';

const WITH_CENTS = new Set(['USD', 'SGD', 'MYR', 'EUR']);

/** To the currency's smallest unit, halves up. */
export function roundMoney(amount: number, currency: string): number {
  const units = WITH_CENTS.has(currency) ? 100 : 1;
  // The tiny addition keeps 2.675, which a computer holds as 2.67499…, from falling.
  return Math.floor(amount * units + 0.5 + 1e-7) / units;
}

/** All amounts are kept in TWD. Convert each line once and add the converted lines, so that sums on screen are exact. */
export function convert(db: Db, twd: number, currency: string): number {
  return roundMoney(twd * (db.settings.rates[currency] ?? 1), currency);
}

export function sum(...amounts: number[]): number {
  return Math.round(amounts.reduce((total, amount) => total + amount, 0) * 100) / 100;
}

/** An amount in the property's currency, in the charged one (always TWD) and in the displayed one. */
export interface Money {
  price: number;
  payment: number;
  show: number;
}

export interface Currencies {
  price: string;
  show: string;
}

export function money(db: Db, twd: number, currencies: Currencies): Money {
  return { price: convert(db, twd, currencies.price), payment: twd, show: convert(db, twd, currencies.show) };
}

export function addMoney(...amounts: Money[]): Money {
  return {
    price: sum(...amounts.map(({ price }) => price)),
    payment: sum(...amounts.map(({ payment }) => payment)),
    show: sum(...amounts.map(({ show }) => show)),
  };
}

export function timesMoney(amount: Money, times: number): Money {
  return { price: sum(amount.price * times), payment: amount.payment * times, show: sum(amount.show * times) };
}
