import { OvLocale } from '@/core/locale';
import { ROOM_TYPE } from '@/data/rules/roomTypes';
import { getUnavailableReasonText, getUnBookableButtonText, needsOtherGuests } from './inventoryStatus';

const PRIVATE_ROOM = 2;
const plan = { inventory: 2, minDays: 3, maxDays: 7, minCheckInDate: '2031-05-09', ageProhibited: 12 };
const TOO_FEW_ROOMS = 'Not enough rooms chosen or left (2 left). You can also book other room types separately';
const TOO_FEW_BEDS = 'Not enough beds chosen or left (2 left)';
const t = OvLocale.t.bind(OvLocale);

beforeEach(() => OvLocale.init({ locale: 'en-us' }));

test.each([
  [1, PRIVATE_ROOM, TOO_FEW_ROOMS, 'Change rooms or guests', 'guests'],
  [1, ROOM_TYPE.MIX_DORM, TOO_FEW_BEDS, 'Change rooms or guests', 'guests'],
  [2, PRIVATE_ROOM, 'No rooms available', 'Change dates', 'dates'],
  [3, PRIVATE_ROOM, 'This plan has a 3-night minimum stay', 'Change dates', 'dates'],
  [7, PRIVATE_ROOM, 'Earliest date available: 2031-05-09', 'Change dates', 'dates'],
  [8, ROOM_TYPE.FLOOR, TOO_FEW_ROOMS, 'Change rooms or guests', 'guests'],
  [9, PRIVATE_ROOM, 'No guests under the age of 12', 'Change guests', 'guests'],
  [10, PRIVATE_ROOM, 'This plan has a 7-night maximum stay', 'Change dates', 'dates'],
  [11, ROOM_TYPE.FEMALE_DORM, TOO_FEW_BEDS, 'Change rooms or guests', 'guests'],
  [4, PRIVATE_ROOM, "This room can't be booked at the moment", 'Change dates', 'dates'],
  [6, PRIVATE_ROOM, "This room can't be booked at the moment", 'Change dates', 'dates'],
])('status %i of room type %i', (inventoryStatus, roomType, reason, button, picker) => {
  expect(getUnavailableReasonText({ ...plan, inventoryStatus, roomType }, t)).toBe(reason);
  expect(getUnBookableButtonText(inventoryStatus, t)).toBe(button);
  expect(needsOtherGuests(inventoryStatus) ? 'guests' : 'dates').toBe(picker);
});
