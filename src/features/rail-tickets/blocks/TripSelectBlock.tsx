/*
 * Draws the controls for one trip and ties them to the surrounding react-hook-form by field names
 * below `outboundTrip` or `inboundTrip`. `useTrainList` gets the form's control with the ticket
 * count and the token, and the list it returns goes to the train radio group. Choosing a train
 * writes its number and times to the form, and the callback given to `useTrainList` empties the
 * same fields. The block has to be rendered inside a form provider; stations and days are supplied
 * by the parent.
 */
import type { ReactNode } from 'react';
import { useFormContext } from 'react-hook-form';

import { type MessageKey, useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { useFieldRef } from '@/ui/form/FormErrorContext';
import { DropdownPicker } from '../DropdownPicker';
import { TrainClassRadioGroup } from '../TrainClassRadioGroup';
import { TrainRadioGroup } from '../TrainRadioGroup';
import { type THSRTrainOption, useTrainList } from '../useTrainList';
import type { THSRPreCheckFormValues } from './preCheckSchemas';
import {
  Column,
  Divider,
  Row,
  Section,
  SelectorGroupWrapper,
  SelectorLabel,
  SelectorTitle,
  StyledIcon,
  Title,
} from './tripSelection.styles';
import { useDropdownOptions } from './useDropdownOptions';

/**
 * Two parallel lists: the label at an index belongs to the option at that index, so both need the
 * same length and order.
 */
type Options = { options: readonly string[]; labels: readonly string[] };

type TripSelectBlockProps = {
  direction: 'outbound' | 'inbound';
  title: MessageKey;
  departureStations: Options;
  destinationStations: Options;
  onDepartureStationChange?: (stationId: string) => void;
  onDestinationStationChange?: (stationId: string) => void;
  /** These ends follow the other trip. */
  isDepartureFixed?: boolean;
  /**
   * A fixed end is disabled even if it has several options; an end with a single option is
   * disabled in either case.
   */
  isDestinationFixed?: boolean;
  /**
   * Used as values and as labels alike, so what is shown is also what is stored: "YYYY-MM-DD", as
   * the form keeps its days. A single day disables the picker.
   */
  dates: string[];
  /**
   * Disables the time picker and is passed on to the train group; class, stations and day do not
   * depend on it.
   */
  isOverBookableDay?: boolean;
  ticketCount: number;
  token: string;
  /**
   * Defaults to the order's own train request; a form for another flow can pass a function of the
   * same signature.
   */
  requestTrains?: typeof api.thsr.postOrderTHSRTrain;
  testIDPrefix: string;
};

/** Class, stations, day, time and train of one trip. */
export function TripSelectBlock({
  direction,
  title,
  departureStations,
  destinationStations,
  onDepartureStationChange,
  onDestinationStationChange,
  isDepartureFixed = false,
  isDestinationFixed = false,
  dates,
  isOverBookableDay = false,
  ticketCount,
  token,
  requestTrains = api.thsr.postOrderTHSRTrain,
  testIDPrefix,
}: TripSelectBlockProps) {
  const { t } = useLocale();
  const { control, setValue } = useFormContext<THSRPreCheckFormValues>();
  const { timeOptions } = useDropdownOptions();
  // `as const` keeps the type to "outboundTrip" or "inboundTrip", so names such as
  // `outboundTrip.trainNo` are checked against the form values. A plain string would not be
  // accepted by `setValue`.
  const trip = `${direction}Trip` as const;

  // The number and both times describe one train and are written together; otherwise the form
  // could hold the number of one train with the times of another.
  function setTrain({ trainNo, departureTime, arrivalTime }: Omit<THSRTrainOption, 'label' | 'tips'>) {
    setValue(`${trip}.trainNo`, trainNo);
    setValue(`${trip}.departureTime`, departureTime);
    setValue(`${trip}.arrivalTime`, arrivalTime);
  }

  // Three empty texts stand for "no train chosen". `tripSchema` refuses an empty `trainNo`, so a
  // form checked with it is incomplete again after this, while the empty times alone would pass.
  const { trainList, isSuccess, isLoading } = useTrainList(trip, control, ticketCount, token, requestTrains, () =>
    setTrain({ trainNo: '', departureTime: '', arrivalTime: '' }),
  );

  // `useFieldRef` is a hook although it is called within the JSX, so no early return may be put
  // before this point. It is given the name of the whole trip, not of a single field.
  return (
    <Section testID={`${testIDPrefix}-${direction}`}>
      <Title ref={useFieldRef(trip)}>{t(title)}</Title>
      <SelectorGroupWrapper>
        <SelectorTitle>{t('class.type_title')}</SelectorTitle>
      </SelectorGroupWrapper>
      <TrainClassRadioGroup name={`${trip}.trainClass`} />
      <Divider />
      <SelectorGroupWrapper>
        <SelectorTitle>{t('departure.arrival_stations')}</SelectorTitle>
        <Row>
          <Labelled label="departure_station">
            <DropdownPicker
              {...departureStations}
              name={`${trip}.departureStation`}
              aria-label={t('departure_station')}
              testID={`${testIDPrefix}-${direction}-departure-station`}
              disabled={isDepartureFixed || departureStations.options.length === 1}
              onValueChange={onDepartureStationChange}
            />
          </Labelled>
          <Labelled label="destination_station">
            <DropdownPicker
              {...destinationStations}
              name={`${trip}.destinationStation`}
              aria-label={t('destination_station')}
              testID={`${testIDPrefix}-${direction}-destination-station`}
              disabled={isDestinationFixed || destinationStations.options.length === 1}
              onValueChange={onDestinationStationChange}
            />
          </Labelled>
        </Row>
        <Row>
          <Labelled label="date.select">
            <DropdownPicker
              name={`${trip}.departureDate`}
              aria-label={t('date.select')}
              options={dates}
              labels={dates}
              prefixIcon={<StyledIcon />}
              testID={`${testIDPrefix}-${direction}-departure-date`}
              disabled={dates.length === 1}
            />
          </Labelled>
          <Labelled label="departure_time">
            <DropdownPicker
              {...timeOptions}
              name={`${trip}.departureStartTime`}
              aria-label={t('departure_time')}
              testID={`${testIDPrefix}-${direction}-departure-time`}
              disabled={isOverBookableDay}
            />
          </Labelled>
        </Row>
      </SelectorGroupWrapper>
      <TrainRadioGroup
        name={`${trip}.trainNo`}
        trainList={trainList}
        isFetchSuccess={isSuccess}
        isPending={isLoading}
        isOverBookableDay={isOverBookableDay}
        onSelected={setTrain}
        testIDPrefix={`${direction}-train`}
      />
    </Section>
  );
}

/**
 * Sets a visible label above one control. The column grows to fill its row, so two of them share
 * the width equally. The label is not linked to the control, which is why the pickers above also
 * get the same text as `aria-label`.
 */
function Labelled({ label, children }: { label: MessageKey; children: ReactNode }) {
  const { t } = useLocale();
  return (
    <Column>
      <SelectorLabel>{t(label)}</SelectorLabel>
      {children}
    </Column>
  );
}
