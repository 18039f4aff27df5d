import type { Package, Product } from '../db.ts';

export type PackageSketch = Pick<Package, 'id' | 'name'> & Partial<Package>;

export type ProductSketch = Omit<Product, 'packageIds'> & {
  packages: PackageSketch[];
  /** Days on which a package or combination has none left. */
  soldOut?: [unit: number | string, day: string][];
};

export const EVERY_DAY = [0, 1, 2, 3, 4, 5, 6];

export const photo = (motif: string, name: string | number, shape: 'photo' | 'wide' = 'photo') =>
  `/cdn/img/${motif}/${name}/{size}/${shape}.svg`;

/** What the price of an activity holds besides the activity. */
export const EXTRA = { GEAR: 101, LUNCH: 102, INSURANCE: 103, TRANSFER: 104 };
