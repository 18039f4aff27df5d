import { dateLibrary } from '@/core/locale';
import { inDays } from './days';

type Day = Parameters<typeof dateLibrary>[0];

// Some zones skip the midnight at which summer time begins. In UTC each day has one.
const toUtc = (day: Day) => dateLibrary.utc(dateLibrary(day).format('YYYY-MM-DD'));

/** The nights from one day to another; below zero when they stand the wrong way round. */
export const countNights = (from: Day, to: Day): number => toUtc(to).diff(toUtc(from), 'day');

/** The nights from today on; below zero for a day that has passed. */
export const getDaysUntil = (day: Day): number => countNights(inDays(0), day);
