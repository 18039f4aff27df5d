import { formatTimeToHHmm } from '@/core/time';
import type { CheckInInfo } from '@/data/http';

const toTime = (hour: number, minute: number) => `${String(hour).padStart(2, '0')}:${String(minute).padStart(2, '0')}`;

/** The half hours at which guests may arrive. A property that receives them past midnight offers all until 23:30. */
export function genCheckInTimeOption(checkInInfo: Pick<CheckInInfo, 'checkInTime'> | null | undefined): string[] {
  const { startTime, endTime } = checkInInfo?.checkInTime ?? {};
  if (!startTime) return [];
  const [startHour = 0, startMinute = 0] = startTime.split(':').map(Number);
  const [endHour = Number.NaN, endMinute = 0] = endTime?.split(':').map((part) => Number.parseInt(part, 10)) ?? [];
  const endsToday = endHour > startHour;
  // An end that can't be read leaves only the start's own times.
  const isEndUnreadable = endTime != null && Number.isNaN(endHour);

  const times = [formatTimeToHHmm(startTime)];
  if (startMinute < 30) times.push(toTime(startHour, 30));
  const lastHour = endsToday ? endHour - 1 : 23;
  for (let hour = startHour + 1; hour <= lastHour && !isEndUnreadable; hour += 1) {
    times.push(toTime(hour, 0), toTime(hour, 30));
  }
  if (endsToday) {
    if (endMinute > 0) times.push(toTime(endHour, 0));
    if (endMinute > 30) times.push(toTime(endHour, 30));
    times.push(formatTimeToHHmm(endTime));
  }
  return [...new Set(times.filter((time) => time !== null))];
}
