import type { ActivityRecord } from '@/data/http';

type Journey = ActivityRecord['journey'];

export const hasOverview = (journey: Journey): boolean =>
  Boolean(journey?.overview?.description || journey?.overview?.photoUrl);

/** Whether a product's page has an itinerary to show, and so a tab for it. */
export const hasItinerary = (journey: Journey): boolean => hasOverview(journey) || Boolean(journey?.daily?.length);
