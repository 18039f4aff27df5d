/*
 * Renders one trip as three rows: departure, arrival and train. Both stops are worded by
 * describeStop, and isOverBookableDay switches the whole block to a shorter form without times or
 * a train number. FlatLeg lets the same component take trips from orders and from forms.
 */
import { useLocale } from '@/core/locale';
import type { THSRTripPayload } from '@/data/http';
import { STATION_LIST_MAP } from '@/data/rules/rail';
import { ItineraryTitle, ItineraryWrapper, Label, Row, Value } from './blocks/THSRTicketInfo.styles';
import { useTrainClassTrans } from './useTrainClassTrans';

/** Station ids are numbers in orders and texts in forms. */
export type FlatLeg = Omit<THSRTripPayload, 'departureStation' | 'destinationStation'> & {
  departureStation: number | string;
  destinationStation: number | string;
};

/**
 * Picks just the fields that are displayed, so a caller can pass a trip that has no more than
 * these.
 */
type SingleItineraryProps = Pick<
  FlatLeg,
  | 'departureStation'
  | 'destinationStation'
  | 'departureDate'
  | 'departureTime'
  | 'arrivalTime'
  | 'trainClass'
  | 'trainNo'
> & {
  title: string;
  /** The train is not known yet. */
  isOverBookableDay?: boolean;
  testID?: string;
};

/** One trip by rail: from where to where, when, and by which train. */
export function SingleItinerary({
  title,
  departureStation,
  destinationStation,
  departureDate,
  departureTime = '',
  arrivalTime = '',
  trainClass,
  trainNo,
  isOverBookableDay = false,
  testID,
}: SingleItineraryProps) {
  const { t, formatDate } = useLocale();
  const { tTrainClass } = useTrainClassTrans();
  // Worked out once from the departure date and used for both stops.
  const date = formatDate(departureDate, 'YYYY/MM/DD (dd)');

  // Joins name, date and time: at 09:30 a stop reads as its name, a dash, the date, then 09:30.
  // Once isOverBookableDay is set, the time is dropped.
  function describeStop(station: number | string, time: string) {
    // String makes 1 and '1' find the same entry. An id that is not in the map leaves the name
    // empty, and the row then begins with the dash.
    const name = STATION_LIST_MAP[String(station)];
    const stop = `${name ? t(name) : ''} - ${date}`;
    return isOverBookableDay ? stop : `${stop} ${time}`;
  }

  return (
    <ItineraryWrapper testID={testID}>
      <ItineraryTitle>{title}</ItineraryTitle>
      <Row>
        <Label>{t('check.block.inblock_title.ticket_info_departure_station')}</Label>
        <Value>{describeStop(departureStation, departureTime)}</Value>
      </Row>
      <Row>
        <Label>{t('check.block.inblock_title.ticket_info_arrival_station')}</Label>
        <Value>{describeStop(destinationStation, arrivalTime)}</Value>
      </Row>
      <Row>
        <Label>
          {t(
            isOverBookableDay
              ? 'check.block.inblock_title.ticket_info_class_only'
              : 'check.block.inblock_title.ticket_info_class_number',
          )}
        </Label>
        <Value>{isOverBookableDay ? tTrainClass(trainClass) : `${tTrainClass(trainClass)}, ${trainNo}`}</Value>
      </Row>
    </ItineraryWrapper>
  );
}
