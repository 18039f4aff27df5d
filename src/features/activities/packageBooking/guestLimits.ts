export const DEFAULT_QUANTITY = 1;
export const MIN_QUANTITY = 1;

export const DEFAULT_EXTRA_ADULT = 0;
export const MIN_EXTRA_ADULT = 0;

export const DEFAULT_EXTRA_CHILDAGES: number[] = [];
export const MIN_EXTRA_CHILD = 0;

/** The band of ages that starts here is that of adults. */
export const EXTRA_ADULT_AGE = 20;

/** Guests beyond those whom a package includes; a child is remembered by the highest age of its band. */
interface ExtraGuests {
  extraAdult: number;
  extraChildAges: readonly number[];
  /** How many there may be of all ages. */
  maxCountTotal: number;
}

/** The upper limit wins where it is below the lower one. */
export const clamp = (value: number, lower: number, upper: number): number => Math.min(Math.max(value, lower), upper);

/** Some cruise lines sell one cabin an order. */
export const getMaxQuantity = (inventory: number, isSeaware: boolean): number =>
  isSeaware ? Math.min(1, inventory) : inventory;

export const getMaxExtraAdult = ({ extraChildAges, maxCountTotal }: ExtraGuests): number =>
  maxCountTotal - extraChildAges.length;

export const countChildren = (ages: readonly number[], age: number): number => ages.filter((one) => one === age).length;

export const getMaxExtraChild = ({ extraAdult, extraChildAges, maxCountTotal }: ExtraGuests, age: number): number =>
  Math.max(maxCountTotal - extraAdult - extraChildAges.length + countChildren(extraChildAges, age), 0);

/** The children with another number of those whose band ends at `age`. */
export const setChildren = (guests: ExtraGuests, age: number, count: number): number[] => [
  ...guests.extraChildAges.filter((one) => one !== age),
  ...Array<number>(clamp(count, MIN_EXTRA_CHILD, getMaxExtraChild(guests, age))).fill(age),
];
