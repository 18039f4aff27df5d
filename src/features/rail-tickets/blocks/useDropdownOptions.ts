import { useLocale } from '@/core/locale';
import { STATION_AT_TAIPEI_AREA, STATION_LIST } from '@/data/rules/rail';

const FIRST_HOUR = 5;
const LAST_HOUR = 23;

export function genTimeArray(): string[] {
  return Array.from(
    { length: LAST_HOUR - FIRST_HOUR + 1 },
    (_, index) => `${String(FIRST_HOUR + index).padStart(2, '0')}:00`,
  );
}

const times = genTimeArray();
const timeOptions = { options: times, labels: times };

const isAtTaipei = (stationId: string) => STATION_AT_TAIPEI_AREA.some(({ id }) => id === stationId);

/** The stations at which a trip may end whose other end is known. None runs between two stations of Taipei. */
export function getStations(otherEnd: string, allowedStationIds?: readonly string[]) {
  return STATION_LIST.filter(
    ({ id }) =>
      (!allowedStationIds || allowedStationIds.includes(id)) &&
      id !== otherEnd &&
      !(isAtTaipei(otherEnd) && isAtTaipei(id)),
  );
}

/** What the select boxes of a trip offer. */
export function useDropdownOptions() {
  const { t } = useLocale();

  function getStationOptions(excludedStationId: string, allowedStationIds?: readonly string[]) {
    const stations = getStations(excludedStationId, allowedStationIds);
    return { options: stations.map(({ id }) => id as string), labels: stations.map(({ name }) => t(name)) };
  }

  return { timeOptions, getStationOptions };
}
