import { create } from 'zustand';

import { dateLibrary } from '@/core/locale';
import { MIN_ROOM_QUANTITY } from '@/data/rules/groupAndCruise';
import { DEFAULT_THSR_GUESTS, getFirstRailDay, THSR_MAX_STAY_DAYS, type THSRGuestRoom } from '@/data/rules/rail';

export const THSR_BNB_PRE_CHECK_PAGE = 'THSRBnbPreCheck';

export interface ThsrCriteria {
  roomQuantity: number;
  /** One entry a room. */
  thsrGuests: THSRGuestRoom[];
  /** The rate plan whose rooms and guests were confirmed. */
  selectedRatePlan: { roomId: number; ratePlanId: number } | null;
  checkInDate: string;
  checkOutDate: string;
}

interface ThsrCriteriaState {
  criteria: ThsrCriteria;
  /** What the pickers edit until the guest confirms. */
  tempCriteria: ThsrCriteria;
  setCriteria: (patch: Partial<ThsrCriteria>) => void;
  setTempCriteria: (patch: Partial<ThsrCriteria>) => void;
  setTempRoomQuantity: (count: number) => void;
  setTempRoomGuests: (index: number, patch: Partial<THSRGuestRoom>, capacity: number) => void;
}

const createRoom = (): THSRGuestRoom => ({ ...DEFAULT_THSR_GUESTS[0]! });

/** The first night for which trains and rooms are sold. */
export function getFirstRailDates() {
  const checkInDate = getFirstRailDay();
  return { checkInDate, checkOutDate: dateLibrary(checkInDate).add(1, 'day').format('YYYY-MM-DD') };
}

const createCriteria = (): ThsrCriteria => ({
  roomQuantity: MIN_ROOM_QUANTITY,
  thsrGuests: [createRoom()],
  selectedRatePlan: null,
  ...getFirstRailDates(),
});

/** Extra guests, and children without a bed, are only allowed while every standard place is taken. */
function fitGuests(guests: THSRGuestRoom, capacity: number): THSRGuestRoom {
  if (guests.adultWithBed + guests.childWithBed === capacity) return guests;
  return { ...guests, additionalAdult: 0, additionalChild: 0, childNotOccupyBed: 0 };
}

/** The search of a stay sold together with rail tickets. */
export const useThsrCriteriaStore = create<ThsrCriteriaState>((set) => ({
  criteria: createCriteria(),
  tempCriteria: createCriteria(),
  setCriteria: (patch) => set(({ criteria }) => ({ criteria: { ...criteria, ...patch } })),
  setTempCriteria: (patch) => set(({ tempCriteria }) => ({ tempCriteria: { ...tempCriteria, ...patch } })),
  setTempRoomQuantity: (count) =>
    set(({ tempCriteria }) => ({
      tempCriteria: {
        ...tempCriteria,
        roomQuantity: count,
        thsrGuests: Array.from({ length: count }, (_, room) => tempCriteria.thsrGuests[room] ?? createRoom()),
      },
    })),
  setTempRoomGuests: (index, patch, capacity) =>
    set(({ tempCriteria }) => ({
      tempCriteria: {
        ...tempCriteria,
        thsrGuests: tempCriteria.thsrGuests.map((guests, room) =>
          room === index ? fitGuests({ ...guests, ...patch }, capacity) : guests,
        ),
      },
    })),
}));

/** Takes over the dates of another search, which may hold more nights than rail tickets are sold for. */
export function followSearchDates(checkInDate: string, searchCheckOutDate: string) {
  const { criteria, setCriteria } = useThsrCriteriaStore.getState();
  const lastCheckOutDate = dateLibrary(checkInDate).add(THSR_MAX_STAY_DAYS, 'day').format('YYYY-MM-DD');
  const checkOutDate = searchCheckOutDate < lastCheckOutDate ? searchCheckOutDate : lastCheckOutDate;
  if (checkInDate === criteria.checkInDate && checkOutDate === criteria.checkOutDate) return;
  // Prices and stock are others on other dates, so the plan has to be chosen again.
  setCriteria({ checkInDate, checkOutDate, selectedRatePlan: null });
}
