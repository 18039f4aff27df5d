import type { ActivityRecord, Bnb, BnbRoom, RatePlan } from '@/data/http';

/** A stay, or an activity, group tour or cruise. While it loads, and where the kinds differ, fields are missing. */
export type CheckProduct = Partial<
  Omit<Bnb, 'address' | 'city' | 'tags'> & Omit<ActivityRecord, 'address' | 'city' | 'tags'>
> & {
  address?: ActivityRecord['address'];
};

/** The chosen room, package, tour or cabin. */
export type CheckRoom = Partial<BnbRoom> & { isMotel?: boolean; isShortStay?: boolean };

export type CheckRatePlan = Partial<Omit<RatePlan, 'id'>> & { id?: number | string; partnerVendorNameHash?: string };
