/*
 * Answers the steps a guest goes through to add train tickets to a stay: check, list of trains,
 * price. Each check stores an entry in `db.railChecks` and hands out its id as a token. For a
 * bundle the entry holds the wanted stay and its rooms, which the price step sells again; for an
 * existing order it holds the order's id. Trains are listed for either kind of token.
 */
import { randomUUID } from 'node:crypto';

import { now } from '../clock.ts';
import type { RailRoom } from '../db.ts';
import { totalsOf } from '../engine/amount.ts';
import { findParentOrder } from '../engine/orders.ts';
import { nextTrains, readTrip, tripFare } from '../engine/rail.ts';
import { type Call, type Routes, readCount, refuse } from '../http.ts';
import { countRoomGuests, readWanted, remaining, sellBundle } from './previews.ts';

function readRooms(rooms: unknown): RailRoom[] {
  // A bundle needs at least one room, as its guests are counted from the rooms.
  if (!Array.isArray(rooms) || rooms.length === 0) refuse('CP01005');
  const read = rooms.map((room) => ({
    adultWithBed: readCount(room?.adultWithBed),
    additionalAdult: readCount(room?.additionalAdult),
    childWithBed: readCount(room?.childWithBed),
    additionalChild: readCount(room?.additionalChild),
    childNotOccupyBed: readCount(room?.childNotOccupyBed),
  }));
  // The number of rooms and the sum of their people go through the same limit as each single
  // count.
  readCount(rooms.length);
  readCount(countRoomGuests(read));
  return read;
}

/** Looks whether the rooms are free before the guest chooses trains. */
function checkBundle({ db, body }: Call) {
  const wanted = readWanted(body);
  const rooms = readRooms(body.rooms);
  // Sold without a trip just to let the engine refuse what is not free; of the sale only the
  // item's id is used.
  const { itemId } = sellBundle(db, wanted, rooms, undefined);
  const id = randomUUID();
  db.railChecks.set(id, { id, at: now(db), wanted, rooms });
  return { bnbStationIds: db.stays.get(String(itemId))?.thsr?.stations ?? [], token: id };
}

function checkOrder({ db, body, member }: Call) {
  const order = findParentOrder(db, String(body.orderId), member?.email);
  const left = remaining(db, order);
  const id = randomUUID();
  // Without `wanted` and `rooms` this entry serves the train list but not the price of a bundle.
  db.railChecks.set(id, { id, at: now(db), orderId: order.id });
  return {
    token: id,
    outbound: { remaining: left.outbound },
    inbound: { remaining: left.inbound },
    bnbStationIds: db.stays.get(String(order.itemId))?.thsr?.stations ?? [],
  };
}

function listTrains({ db, body }: Call) {
  if (!db.railChecks.has(String(body.token))) refuse('1801001');
  const { departureStation, destinationStation, trainClass, departureStartTime } = body;
  // Any class but 'J' is read as 'Y'.
  const section = {
    departureStation: Number(departureStation),
    destinationStation: Number(destinationStation),
    trainClass: trainClass === 'J' ? 'J' : 'Y',
  };
  return { trainDataList: nextTrains(section, String(departureStartTime ?? '')) };
}

export const railRoutes: Routes = {
  'POST /web-api/v1/order/thsr/pre-check': checkBundle,
  'POST /web-api/v1/order/thsr/train': listTrains,
  'POST /web-api/v1/order/thsr/price': ({ db, body }) => {
    const { wanted, rooms } = db.railChecks.get(String(body.token)) ?? refuse('1801001');
    // The token may come from an order's check, which has no stay to price.
    if (!wanted || !rooms) refuse('1801001');
    const people = countRoomGuests(rooms);
    // The stay is sold afresh, so the price follows the present stock and not that of the check.
    const sale = sellBundle(db, wanted, rooms, readTrip(db, body.itinerary, { outbound: people, inbound: people }));
    return { price: totalsOf({ sale, currency: 'TWD' }).payable };
  },

  'POST /web-api/v1/sub-order/thsr/pre-check': checkOrder,
  'POST /web-api/v1/sub-order/thsr/train': listTrains,
  'POST /web-api/v1/sub-order/thsr/price': ({ db, body, member }) => {
    // No token is needed here, since the order itself gives the limits.
    const order = findParentOrder(db, String(body.orderId), member?.email);
    return { price: tripFare(readTrip(db, body.itinerary, remaining(db, order), 'CP22003')) };
  },
};
