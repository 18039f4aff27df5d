/*
 * Turns the extra people of an activity into a head count and a fee for adults and for children.
 * With age intervals and staffing, heads are summed over the groups and multiplied by unit prices;
 * otherwise the ready counts and totals are taken over, with zero for missing ones.
 */
import type { AmountTriple, ExtraPeopleAmount } from '@/data/http';

export interface AgeInterval {
  from: number;
  to: number;
}

interface ParticipantFees {
  adults: { count: number; fee: number };
  /** Youngest first; a product without age bands has one line without an age. */
  children: { age?: string; count: number; fee: number }[];
}

function nameAge(age: number, intervals: AgeInterval[]): string {
  // Matches the upper end alone: with 1 to 4 and 10 to 10, age 4 gives "1 ~ 4", age 10 gives "10",
  // and an age that ends no interval stands as a bare number.
  const interval = intervals.find(({ to }) => to === age);
  return interval && interval.from !== interval.to ? `${interval.from} ~ ${interval.to}` : String(age);
}

/** What the extra participants of an activity pay, whichever group they are in. */
export function getParticipantFees(
  { staffing, unit, childUnit, adultCount = 0, childCount = 0, adultTotal, childTotal }: ExtraPeopleAmount,
  ageIntervals: AgeInterval[],
  priceType: keyof AmountTriple,
): ParticipantFees {
  if (ageIntervals.length === 0 || !staffing) {
    return {
      adults: { count: adultCount, fee: adultTotal?.show ?? 0 },
      children: childCount > 0 ? [{ count: childCount, fee: childTotal?.show ?? 0 }] : [],
    };
  }

  const adults = staffing.reduce((sum, { adult }) => sum + adult.count, 0);
  const countByAge = new Map<number, number>();
  for (const { age, count } of staffing.flatMap(({ child }) => child)) {
    // Children of one age in several groups share a line.
    countByAge.set(age, (countByAge.get(age) ?? 0) + count);
  }
  return {
    adults: { count: adults, fee: adults * (unit?.[priceType] ?? 0) },
    children: [...countByAge]
      .sort(([a], [b]) => a - b)
      .map(([age, count]) => ({
        age: nameAge(age, ageIntervals),
        count,
        fee: count * (childUnit?.[`age${age}`]?.[priceType] ?? 0),
      })),
  };
}
