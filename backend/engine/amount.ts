import type { Locale } from '../basics.ts';
import { addDays } from '../clock.ts';
import { translateAll } from '../data/productNames.ts';
import type { Bill, Db, Order } from '../db.ts';
import { ADULT_AGE } from './availability.ts';
import { addMoney, type Currencies, convert, type Money, money, timesMoney } from './money.ts';
import { payable } from './price.ts';
import type { Combination } from './sale.ts';

const NOTHING: Money = { price: 0, payment: 0, show: 0 };
/** How the app knows what each room gets once. */
const PER_ROOM = 2;

/** What is due before and after the coupon, and the tax in it, in TWD. */
export function totalsOf({ sale, subsidy, coupon }: Bill): { payable: number; final: number; tax: number } {
  const due = payable(sale.price, subsidy?.amount);
  const final = due - (coupon?.value ?? 0);
  // A coupon pays the guest's bill and leaves the tax as it is, but nobody pays more tax than money. Cleaning is not taxed.
  const tax = Math.min(final, Math.round(sale.taxRate * (due - sale.price.cleaning)));
  return { payable: due, final, tax };
}

type Paid = Pick<Order, 'paymentMethod' | 'paymentCardCode' | 'isInstalment' | 'rail'>;

/** The money of a preview or an order line by line, each in three currencies. */
export function amountRecord(
  db: Db,
  bill: Bill,
  { locale, currency }: { locale: Locale; currency: string },
  paid?: Paid,
) {
  const { sale, subsidy, coupon } = bill;
  const { price, room, plan, combination } = sale;
  const meals = sale.guests.flat().length * price.nights;
  const currencies: Currencies = { price: sale.currency, show: currency };
  const inThree = (twd: number) => money(db, twd, currencies);

  const offerings = combination && combinationRecord(combination, inThree, locale);
  const list = offerings ? addMoney(...offeringTotals(offerings)) : inThree(price.list);
  const extraPeople = extraPeopleRecord(bill, inThree);
  const planDiscount = inThree(price.planDiscount);
  const hostDiscount = inThree(price.hostDiscount);
  const memberDiscount = price.isMember ? inThree(price.memberDiscount) : NOTHING;
  const cleaning = inThree(price.cleaning);
  const subsidised = inThree(subsidy?.amount ?? 0);
  const total = less(
    addMoney(list, extraPeople.total, cleaning),
    planDiscount,
    hostDiscount,
    memberDiscount,
    subsidised,
  );
  const { payable: due, tax, final } = totalsOf(bill);
  const couponOff = coupon && (coupon.value === due ? total : inThree(coupon.value));
  const toPay = couponOff ? less(total, couponOff) : total;

  // This partner's guests compare the discounted price of the room with the one they chose it by.
  const isHalcyra = db.stays.get(String(sale.itemId))?.partner === 'Halcyra';
  const deposit = paid?.isInstalment ? inThree(sale.deposit ?? 0) : undefined;

  return {
    exchange: { currency: { price: sale.currency, payment: 'TWD', show: currency, supportedPayments: ['TWD'] } },
    room: { total: isHalcyra ? less(list, planDiscount, hostDiscount, memberDiscount) : list },
    cleaningFee: { total: cleaning },
    discount: {
      type: price.hostDiscount ? (db.stays.get(String(sale.itemId))?.hostDiscount?.type ?? 1) : 0,
      rebate: hostDiscount,
    },
    ...(plan && {
      ratePlan: {
        id: plan.id,
        name: plan.names[locale],
        isDefault: plan.isDefault,
        bedTypeName: '',
        foods: Object.fromEntries(plan.foods.map((food) => [food, { count: meals }])),
        paidItems: plan.paidItemIds.flatMap((id) => {
          const item = db.paidItems.get(String(id));
          // Rooms tell of an item in HTML, orders in plain text.
          const description = Object.values(item?.descriptionList ?? {})
            .map((html) => String(html).replace(/<[^>]+>/g, ''))
            .join('\n');
          return item ? [{ name: item.names[locale], count: room.count, chargedBy: PER_ROOM, description }] : [];
        }),
        totalWithoutDiscount: list,
        discount: { sumRatePlanDiscount: planDiscount },
        // Both are in the plan's price.
        paidItemsTotalShow: 0,
        foodsTotalShow: 0,
      },
    }),
    ...(offerings && { combinationOption: offerings }),
    extraPeople,
    memberPriceDiscount: memberDiscount.payment ? { rebate: memberDiscount } : [],
    coupon: couponOff
      ? {
          show: couponOff.show,
          payment: couponOff.payment,
          // In an order with rail tickets the app shows only a coupon that has a name.
          displayText: coupon!.displayText ?? (paid?.rail ? coupon!.code : ''),
          isLodgingVoucher: coupon!.isLodgingVoucher,
        }
      : [],
    events: subsidy ? [{ type: subsidy.type, totalEventDiscount: subsidised }] : [],
    payable: total,
    tax: inThree(tax),
    final: { payment: final, show: toPay.show, priceToShowCurrencyShow: toPay.show },
    ...localFeeRecord(db, bill, currency),
    ...(paid?.paymentMethod && { paymentMethod: paid.paymentMethod, paymentCardCode: paid.paymentCardCode }),
    ...(deposit && {
      deposit: { ...deposit, date: '' },
      balance: { ...less(toPay, deposit), date: balanceDate(sale.checkInDate) },
    }),
  };
}

function less(amount: Money, ...taken: Money[]): Money {
  return addMoney(
    amount,
    ...taken.map(({ price, payment, show }) => ({ price: -price, payment: -payment, show: -show })),
  );
}

type InThree = (twd: number) => Money;

function combinationRecord(combination: Combination, inThree: InThree, locale: Locale) {
  const { id, modules, single, tickets } = combination;
  return {
    combinationOptionId: id,
    moduleResult: translateAll(modules, locale),
    ...(single && {
      singleOffering: {
        name: single.name,
        unitCount: single.unitCount,
        count: single.count,
        totalWithoutDiscount: timesMoney(inThree(single.price), single.count),
      },
    }),
    ...(tickets && {
      ticketOffering: tickets.map((ticket) => ({
        id: ticket.id,
        age: ticket.age,
        count: ticket.count,
        totalWithoutDiscount: timesMoney(inThree(ticket.price), ticket.count),
      })),
    }),
  };
}

function offeringTotals({ singleOffering, ticketOffering = [] }: ReturnType<typeof combinationRecord>): Money[] {
  return [...(singleOffering ? [singleOffering] : []), ...ticketOffering].map(
    (offering) => offering.totalWithoutDiscount,
  );
}

/** The fee of one guest and night is converted, then multiplied, as the app does. */
function extraPeopleRecord({ sale }: Bill, inThree: InThree) {
  const { extraGuests, nights } = sale.price;
  const isAdult = ({ age }: { age: number }) => age >= ADULT_AGE;
  const adults = extraGuests.filter(isAdult);
  const children = extraGuests.filter((guest) => !isAdult(guest));
  const totalOf = (guests: typeof extraGuests) =>
    addMoney(NOTHING, ...guests.map(({ fee }) => timesMoney(inThree(fee), nights)));
  return {
    count: extraGuests.length,
    staffing: Array.from({ length: Math.max(1, sale.room.count) }, (_, seq) => {
      const inRoom = extraGuests.filter(({ room }) => room === seq);
      return {
        seq,
        count: inRoom.length,
        adult: { count: inRoom.filter(isAdult).length },
        child: countAges(inRoom.filter((guest) => !isAdult(guest)).map(({ age }) => age)),
      };
    }),
    unit: inThree(adults[0]?.fee ?? 0),
    childUnit: Object.fromEntries(children.map(({ age, fee }) => [`age${age}`, inThree(fee)])),
    adultCount: adults.length,
    childCount: children.length,
    adultTotal: totalOf(adults),
    childTotal: totalOf(children),
    total: totalOf(extraGuests),
  };
}

export function countAges(ages: number[]): { age: number; count: number }[] {
  return [...new Set(ages)].map((age) => ({ age, count: ages.filter((other) => other === age).length }));
}

/** Paid in cash at the property, outside all sums. */
function localFeeRecord(db: Db, { sale }: Bill, show: string) {
  const fee = db.stays.get(String(sale.itemId))?.localFee;
  if (!fee) return {};
  const twd = fee.amount / (db.settings.rates[fee.currency] ?? 1);
  const inCash = { currency: fee.currency, price: fee.amount, payment: Math.round(twd), show: convert(db, twd, show) };
  return { inCash };
}

/** The rest is due a month before the trip. */
export function balanceDate(checkInDate: string): string {
  return addDays(checkInDate, -30);
}
