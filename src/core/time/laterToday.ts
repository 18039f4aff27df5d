import { inDays } from './days';
import { getUtcFormatTime } from './formats';

/** Today here or in another zone, whichever is later: a night before it is over there, or can't be chosen here. */
export function getLaterToday(timeZone: string): string {
  const there = getUtcFormatTime(Date.now(), timeZone, 'YYYY-MM-DD');
  return [inDays(0), there].sort()[1]!;
}
