/*
 * Fills the database with ready-made orders of two members, dated relative to the moment it is
 * called. Two builders list sketches, which are a sale plus the fields that set an order apart.
 * Each sketch is completed with defaults, stored by id, and then, depending on its status and
 * dates, holds stock and gets vouchers. The sales come from the engine's own functions, so rooms,
 * stays, packages, members and refund policies must be in the database first.
 */
import { addDays, dayIn, nightsOf } from '../clock.ts';
import type { Db, Order, RailLeg, RailTrip } from '../db.ts';
import { totalsOf } from '../engine/amount.ts';
import { ADULT_AGE, createWish, readStock, type Stock } from '../engine/availability.ts';
import { runsOn } from '../engine/departures.ts';
import { holdStock, issueVouchers } from '../engine/orders.ts';
import { sellPackage } from '../engine/packages.ts';
import { addJourney, hasTrains, saleOfTickets } from '../engine/rail.ts';
import { noRefundNights } from '../engine/refunds.ts';
import type { Sale, Wanted } from '../engine/sale.ts';
import { saleOfStay } from '../engine/sellStay.ts';
import { COUNTRY_ID } from './countries.ts';

const DAY_MS = 86_400_000;
const HOUR_MS = 3_600_000;
/**
 * One inner list per room, holding the age of each guest: here one room with two adults.
 */
const COUPLE = [[ADULT_AGE, ADULT_AGE]];
/**
 * Three rooms for 3 + 3 + 2 = 8 guests. The number of inner lists becomes the number of rooms in
 * the wish.
 */
const PARTY = [
  [ADULT_AGE, ADULT_AGE, 5],
  [ADULT_AGE, 8, 12],
  [ADULT_AGE, ADULT_AGE],
];

/**
 * What a list entry has to give. The sale is split off before the rest is laid over the defaults,
 * and ends up in the bill.
 */
type Sketch = Pick<Order, 'id' | 'status'> & Partial<Order> & { sale: Sale };

/** Every order is sold at the prices of its day, and holds its rooms like any other. */
export function addOrders(db: Db, now: number): void {
  const stock = readStock(db);
  // The calendar day in Taipei, not in UTC: at 17:00 UTC it is already the next day there.
  const today = dayIn('Asia/Taipei', now);
  // Both lists are built in full before the first pass, so each sale is made before any of these
  // orders takes stock from another.
  for (const [memberId, sketches] of [
    [1, ordersOfMei(stock, today, now)],
    [6, pastTripsOfLin(stock, today)],
  ] as const) {
    for (const { sale, ...sketch } of sketches) {
      const order = createOrder(db, memberId, sale, sketch, now);
      // A stay that checks out today still counts as ahead. Canceled orders never do, while unpaid
      // and confirming ones hold their rooms like paid ones.
      const isAhead = order.status !== 'canceled' && order.checkOutDate >= today;
      // The key is the order's id, so ids must differ between the two lists: one runs from
      // T00000001 to T00000019, the other from T00000101 to T00000145.
      db.orders.set(order.id, order);
      if (isAhead) holdStock(db, order);
      // The dates play no part here, so trips that are over get their vouchers too. An order with
      // rail must also pass hasTrains.
      if (order.status === 'success' && (!order.rail || hasTrains(order.rail))) issueVouchers(db, order);
    }
  }
}

/**
 * Completes a sketch into an order. The sketch is spread last, so whatever it names wins over the
 * default, such as `paid: 0` over the bill's total or `kind: 'rail'` over the kind found by
 * looking up the stay.
 */
function createOrder(db: Db, memberId: number, sale: Sale, sketch: Omit<Sketch, 'sale'>, now: number): Order {
  const today = dayIn('Asia/Taipei', now);
  // Strictly before today, so on the day of check-out the order isn't over and gets no hasEnded
  // field at all.
  const isOver = sale.checkOutDate < today;
  // Past trips count back from check-in, or they would seem booked after the stay. With a check-in
  // 12 days ago, the order dates from about 32 days ago; one still ahead dates from 20 days ago.
  const createdAt = (isOver ? Date.parse(sale.checkInDate) : now) - 20 * DAY_MS;
  const policy = db.refundPolicies.get(String(sale.refundPolicyId))!;
  // Settled before the spread below, because `paid` is worked out from it. A sketch brings its own
  // bill when there is a coupon to count.
  const bill = sketch.bill ?? { sale, currency: 'TWD' };
  return {
    memberId,
    kind: db.stays.has(String(sale.itemId)) ? 'stay' : 'product',
    itemId: sale.itemId,
    checkInDate: sale.checkInDate,
    checkOutDate: sale.checkOutDate,
    createdAt,
    paymentToken: `pay-${sketch.id}`,
    bill,
    refundPolicy: {
      rules: policy.rules,
      noRefundDates: noRefundNights(policy, sale.checkInDate, sale.checkOutDate),
    },
    form: { specialRequest: '', ubn: '' },
    paid: totalsOf(bill).final,
    paymentMethod: 'credit',
    paymentCardCode: '4242',
    expireAt: createdAt + HOUR_MS / 4,
    isReviewed: false,
    ...(isOver && { hasEnded: true }),
    ...sketch,
  };
}

/**
 * Negative days give a stay in the past: -12 days with 2 nights checks out 10 days ago.
 */
function sellRoom(stock: Stock, roomId: number, today: string, days: number, nights: number, guests = COUPLE): Sale {
  const { db } = stock;
  const room = db.rooms.get(String(roomId))!;
  const stay = db.stays.get(String(room.stayId))!;
  const checkIn = addDays(today, days);
  // The guests are laid over the wish after it is made, and the room count comes from the same
  // list, so that the two agree.
  const wish = { ...createWish(checkIn, addDays(checkIn, nights), { rooms: guests.length }), guests };
  // Takes the first plan of the room, so the stock must have at least one plan for it.
  return saleOfStay(stock, stay, room, stock.plansOf(roomId)[0]!, wish, db.members.get('1'));
}

/** For adults, or for whoever the tickets are. */
function sellProduct(stock: Stock, packageId: number, day: string, wanted: Partial<Wanted> = {}): Sale {
  // A package stands for its own room and plan, hence one id for both. The defaults are one unit
  // on a single day, and `wanted` replaces any of them.
  const id = String(packageId);
  const all = { roomId: id, planId: id, firstDay: day, lastDay: day, count: 1, guests: [], ...wanted };
  return sellPackage(stock, all, stock.db.members.get('1'));
}

function leg(from: number, to: number, departureDate: string, trainNo: string, adult = 2): RailLeg {
  // Train number '-1' stands for a seat without a chosen train, which has no times to show.
  const isOpen = trainNo !== '-1';
  return {
    departureStation: from,
    destinationStation: to,
    departureDate,
    departureTime: isOpen ? '09:16' : '',
    arrivalTime: isOpen ? '10:16' : '',
    trainClass: 'Y',
    trainNo,
    tickets: { adult, child: 0, senior: 0, disabled: 0 },
  };
}

/**
 * The first passenger has a personal id and the second a passport, with names in different fields.
 * Their order matters: the order with one ticket takes the first alone.
 */
const PASSENGERS = [
  {
    lastName: '林',
    firstName: '美美',
    gender: '0',
    birthday: '1991-03-08',
    countryId: COUNTRY_ID.TW,
    personalId: 'A223456781',
    ticketType: 'adult',
  },
  {
    lastNameEn: 'BABA',
    firstNameEn: 'KENJI',
    gender: '1',
    birthday: '1988-11-02',
    countryId: COUNTRY_ID.JP,
    passportId: 'TZ1234567',
    ticketType: 'adult',
  },
];

const TRAVELLERS = [
  {
    lastNameCh: '林',
    firstNameCh: '美美',
    lastName: 'LIN',
    firstName: 'MEIMEI',
    gender: '0',
    birthDate: '1991/03/08',
    countryCode: 'TW',
  },
  {
    lastNameCh: '',
    firstNameCh: '',
    lastName: 'BABA',
    firstName: 'KENJI',
    gender: '1',
    birthDate: '1988/11/02',
    countryCode: 'JP',
  },
];

/** One order for everything that an order can be. */
function ordersOfMei(stock: Stock, today: string, now: number): Sketch[] {
  const day = (count: number) => addDays(today, count);
  const room = (roomId: number, days: number, nights: number, guests?: number[][]) =>
    sellRoom(stock, roomId, today, days, nights, guests);
  // A room for one night with trains there and back: the inbound leg is a day after the outbound
  // one, on the day of check-out. The sale returned already includes the journey.
  const bundle = (days: number, southbound: string, northbound: string): { sale: Sale; rail: RailTrip } => {
    const sale = room(17001, days, 1);
    const rail = {
      outbound: leg(2, 7, day(days), southbound),
      inbound: leg(7, 2, day(days + 1), northbound),
      rooms: [{ adultWithBed: 2, additionalAdult: 0, childWithBed: 0, additionalChild: 0, childNotOccupyBed: 0 }],
      passengers: PASSENGERS,
    };
    return { rail, sale: addJourney(sale, rail) };
  };
  const transfer = { bankName: 'Taishin Bank', bankCode: '812', account: '12345678901' };
  // One of the two guests comes by train; the other may still add tickets.
  const ticket: RailTrip = {
    outbound: leg(7, 2, day(15), '118', 1),
    inbound: leg(2, 7, day(17), '119', 1),
    passengers: PASSENGERS.slice(0, 1),
  };
  // Kept in a variable because the order's sale, its bill and the worth of its coupon must all
  // come from the same stay.
  const voucherStay = room(1121, 35, 3);
  const canceledStay = room(12, 3, 2);
  const unpaid = { paid: 0, paymentCardCode: '' };
  // The ship leaves once a week.
  const cabin = stock.db.packages.get('90011')!;
  // A week of dates meets each weekday once, so a weekly departure is found. Without a match the
  // sale below would get no day.
  const sailing = nightsOf(day(60), day(67)).find((date) => runsOn(stock, cabin, date))!;

  // Some entries depend on each other: 8 and 9 name one another as child and parent with the same
  // date and party, and 12 sells tickets for the stay of 3, so room 12, day 15 and 2 nights must
  // match in both. The deadlines follow from createdAt: order 5 was made 4 hours ago and has 20
  // left, 24 in all.
  return [
    { id: 'T00000001', status: 'success', sale: room(12, 10, 2), paymentMethod: 'line_pay', paymentCardCode: '' },
    {
      id: 'T00000002',
      status: 'unpaid',
      sale: room(1101, 20, 1),
      ...unpaid,
      paymentMethod: 'VATM',
      vatm: transfer,
      createdAt: now - DAY_MS,
      lastPayAt: now + 2 * DAY_MS,
    },
    {
      id: 'T00000003',
      status: 'success',
      sale: room(12, 15, 2),
      paymentMethod: 'VATM',
      paymentCardCode: '',
      form: { specialRequest: 'A room on a high floor, please.', ubn: '12345675' },
    },
    {
      id: 'T00000004',
      status: 'deposit',
      sale: sellProduct(stock, 90011, sailing),
      paid: 10_000,
      isInstalment: true,
      form: { specialRequest: '', ubn: '', consumers: TRAVELLERS },
      infoCollection: {
        isFinished: false,
        expiredTime: `${day(45)} 18:00`,
        token: 'collect-T00000004',
        guests: TRAVELLERS,
      },
    },
    {
      id: 'T00000005',
      status: 'confirming',
      sale: room(1101, 12, 1),
      createdAt: now - 4 * HOUR_MS,
      lastAcceptAt: now + 20 * HOUR_MS,
    },
    { id: 'T00000006', status: 'success', sale: room(12, -12, 2) },
    { id: 'T00000007', status: 'success', sale: room(21, -40, 1, [[ADULT_AGE]]), isReviewed: true },
    {
      id: 'T00000008',
      status: 'canceled',
      sale: room(20192, 32, 1, PARTY),
      canceledAt: now - DAY_MS,
      cancelReason: { type: 6 },
      refund: { price: 0, rate: 0 },
      childId: 'T00000009',
    },
    {
      id: 'T00000009',
      status: 'success',
      sale: room(14, 32, 1, PARTY),
      createdAt: now - DAY_MS,
      parentId: 'T00000008',
    },
    {
      id: 'T00000010',
      status: 'success',
      sale: sellProduct(stock, 50051, day(8), { count: 3 }),
    },
    {
      id: 'T00000011',
      status: 'success',
      sale: sellProduct(stock, 50221, day(18), {
        combinationOptionId: 'jiufen-9',
        ticketCount: [
          { id: 4, count: 2 },
          { id: 3, count: 1 },
        ],
      }),
    },
    {
      id: 'T00000012',
      status: 'success',
      kind: 'rail',
      sale: saleOfTickets(room(12, 15, 2), ticket),
      parentOrderId: 'T00000003',
      rail: ticket,
      createdAt: now - DAY_MS - HOUR_MS,
      acceptedAt: now - DAY_MS,
    },
    {
      id: 'T00000013',
      status: 'confirming',
      ...bundle(14, '119', '118'),
      createdAt: now - 2 * HOUR_MS,
      lastAcceptAt: now + 22 * HOUR_MS,
    },
    { id: 'T00000014', status: 'success', ...bundle(45, '-1', '-1'), acceptedAt: now - DAY_MS },
    { id: 'T00000015', status: 'success', sale: room(1051, 22, 2) },
    { id: 'T00000016', status: 'success', sale: room(1031, 58, 3) },
    {
      id: 'T00000017',
      status: 'success',
      sale: sellProduct(stock, 50061, day(9), { count: 2 }),
      form: { specialRequest: '', ubn: '', checkCustomer: ANSWERS },
    },
    {
      id: 'T00000018',
      status: 'success',
      sale: voucherStay,
      bill: {
        sale: voucherStay,
        currency: 'TWD',
        coupon: {
          code: 'LV12',
          value: totalsOf({ sale: voucherStay, currency: 'TWD' }).payable,
          isLodgingVoucher: true,
        },
      },
      paymentMethod: 'free',
      paymentCardCode: '',
      // The voucher can't be given back, so cancelling costs the guest half of its worth.
      refundPolicy: {
        rules: [
          { rate: 0.5, days: 1, time: '00:00' },
          { rate: 0, days: -1, time: '00:00' },
        ],
        noRefundDates: [],
      },
    },
    {
      id: 'T00000019',
      status: 'canceled',
      sale: { ...canceledStay, price: { ...canceledStay.price, isMember: false } },
      canceledAt: now - DAY_MS,
      cancelReason: { type: 4, clientResult: 4, reason: 'Something has come up.' },
      refund: { price: 2850, rate: 0.5 },
    },
  ];
}

/**
 * Reads TRAVELLERS while the module loads, so it must stand below that list. The index makes
 * passport numbers end in 0 and 1, and being falsy for the first guest, it picks '否' for them and
 * '是' for the second.
 */
const ANSWERS = {
  guests: TRAVELLERS.map((traveller, consumerIndex) => ({
    ...traveller,
    gender: Number(traveller.gender),
    passportNumber: `31234567${consumerIndex}`,
    roomIndex: 0,
    consumerIndex,
    customQuestions: [{ question: '是否吃素？', answer: consumerIndex ? '是' : '否' }],
  })),
  order: {
    contactInformation: {
      firstName: 'MEIMEI',
      lastName: 'LIN',
      phoneNumber: '+886 912345671',
      email: 'mei@example.test',
      sns: { type: 1, id: 'mei.line' },
    },
    tourGuideLanguage: { languageId: 1 },
    pickUpLocation: { time: '08:30', location: '台北車站東三門' },
    dropOffLocation: { time: '17:00', location: '士林夜市' },
    customQuestions: [{ question: '想先看哪個展區？', answer: ['玉器', '書畫'] }],
  },
};

function pastTripsOfLin(stock: Stock, today: string): Sketch[] {
  // Stays of 2 nights, 5 days apart, so none overlap: the first began 4 days ago, the last 224.
  // Room ids run from 20011 to 20441, and the 45th trip wraps round to 20011. All of them are
  // over, so they hold no stock.
  return Array.from({ length: 45 }, (_, index) => ({
    id: `T000001${String(index + 1).padStart(2, '0')}`,
    status: 'success',
    sale: sellRoom(stock, (2001 + (index % 44)) * 10 + 1, today, -5 * index - 4, 2),
  }));
}
