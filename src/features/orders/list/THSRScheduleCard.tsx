/*
 * Shows one rail trip as a date line above departure and arrival, with the train number at the
 * side. Station ids are turned into message keys through STATION_LIST_MAP and then translated, and
 * a cancelled status reaches the texts, the arrow and the train icon as one flag. Apart from the
 * status, the props are optional and fall back to an empty string when undefined.
 */
import { LOCALE_EN_US, useLocale } from '@/core/locale';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { STATION_LIST_MAP } from '@/data/rules/rail';
import {
  Arrow,
  Large,
  Moment,
  Range,
  Schedule,
  ScheduleRow,
  Small,
  Total,
  TrainIcon,
  VerticalLine,
} from './schedule.styles';

type THSRScheduleCardProps = {
  orderStatus: string;
  departureStation?: string | number;
  destinationStation?: string | number;
  departureDate?: string;
  departureTime?: string;
  arrivalTime?: string;
  trainNo?: string;
};

/** One trip by rail: when, from where to where, by which train. */
export function THSRScheduleCard({
  orderStatus,
  departureStation = '',
  destinationStation = '',
  departureDate = '',
  departureTime = '',
  arrivalTime = '',
  trainNo = '',
}: THSRScheduleCardProps) {
  const locale = useLocale();
  const isCanceled = orderStatus === ORDER_TYPES.CANCELED;
  // The id may be a number or a string, and String makes both find the same entry. An id without
  // an entry gives an empty name, so t is never called without a key.
  const getStationName = (id: string | number) => {
    const name = STATION_LIST_MAP[String(id)];
    return name ? locale.t(name) : '';
  };
  return (
    <Schedule>
      <Small $isCanceled={isCanceled}>{getDateText(departureDate, locale)}</Small>
      <ScheduleRow>
        <Range>
          <Moment>
            <Large $isCanceled={isCanceled}>{departureTime}</Large>
            <Small $isCanceled={isCanceled}>{getStationName(departureStation)}</Small>
          </Moment>
          <Arrow $isCanceled={isCanceled} />
          <Moment $isEnd>
            <Large $isCanceled={isCanceled}>{arrivalTime}</Large>
            <Small $isCanceled={isCanceled}>{getStationName(destinationStation)}</Small>
          </Moment>
        </Range>
        <VerticalLine />
        <Total>
          <Large $isCanceled={isCanceled}>{trainNo}</Large>
          <TrainIcon $isCanceled={isCanceled} />
        </Total>
      </ScheduleRow>
    </Schedule>
  );
}

/** "Mar 5", or "3 月 5 日" */
export function getDateText(date: string, { locale, t, formatDate }: ReturnType<typeof useLocale>): string {
  // Other locales are put together from parts, with the words for month and day taken from the
  // messages: 2031-03-05 gives 3, the month word, 5 and the day word, parted by spaces.
  if (locale === LOCALE_EN_US) return formatDate(date, 'MMM D');
  const month = t('check.block_guest.info_birth.month');
  return `${formatDate(date, 'M')} ${month} ${formatDate(date, 'D')} ${t('check.block_guest.info_birth.day')}`;
}
