/** The kinds of room that are told apart; any other number is a private room. */
export const ROOM_TYPE = { BUILDING: 1, MIX_DORM: 14, FEMALE_DORM: 19, MALE_DORM: 20, FLOOR: 21 } as const;

const DORMS: readonly number[] = [ROOM_TYPE.MIX_DORM, ROOM_TYPE.FEMALE_DORM, ROOM_TYPE.MALE_DORM];

/** Dormitories are sold by the bed. */
export const isDorm = (roomType: number | null | undefined): boolean => DORMS.includes(roomType as number);
