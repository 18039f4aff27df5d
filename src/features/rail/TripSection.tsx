import type { ReactNode } from 'react';
import { useFormContext } from 'react-hook-form';

import { type MessageKey, useLocale } from '@/core/locale';
import { api } from '@/data/http';
import { DropdownPicker } from './blocks/DropdownPicker';
import type { THSRPreCheckFormValues } from './blocks/preCheckSchemas';
import { TrainClassRadioGroup } from './blocks/TrainClassRadioGroup';
import { TrainRadioGroup } from './blocks/TrainRadioGroup';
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
} from './blocks/tripSelection.styles';
import { useDropdownOptions } from './blocks/useDropdownOptions';
import { type THSRTrainOption, useTrainList } from './blocks/useTrainList';

type Options = { options: readonly string[]; labels: readonly string[] };

type TripSectionProps = {
  direction: 'outbound' | 'inbound';
  title: MessageKey;
  departureStations: Options;
  destinationStations: Options;
  /** Only where the guest may choose the station at which the trip begins. */
  onDepartureStationChange?: (stationId: string) => void;
  dates: string[];
  isOverBookableDay: boolean;
  ticketCount: number;
  token: string;
};

/** Class, stations, day, time and train of one trip. */
export function TripSection({
  direction,
  title,
  departureStations,
  destinationStations,
  onDepartureStationChange,
  dates,
  isOverBookableDay,
  ticketCount,
  token,
}: TripSectionProps) {
  const { t } = useLocale();
  const { control, setValue } = useFormContext<THSRPreCheckFormValues>();
  const { timeOptions } = useDropdownOptions();
  const trip = `${direction}Trip` as const;

  function setTrain({ trainNo, departureTime, arrivalTime }: Omit<THSRTrainOption, 'label' | 'tips'>) {
    setValue(`${trip}.trainNo`, trainNo);
    setValue(`${trip}.departureTime`, departureTime);
    setValue(`${trip}.arrivalTime`, arrivalTime);
  }

  const { trainList, isSuccess, isLoading } = useTrainList(
    trip,
    control,
    ticketCount,
    token,
    api.thsr.postOrderTHSRTrain,
    () => setTrain({ trainNo: '', departureTime: '', arrivalTime: '' }),
  );

  return (
    <Section testID={`thsr-bnb-precheck-${direction}`}>
      <Title>{t(title)}</Title>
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
              testID={`thsr-bnb-precheck-${direction}-departure-station`}
              disabled={!onDepartureStationChange}
              onValueChange={onDepartureStationChange}
            />
          </Labelled>
          <Labelled label="destination_station">
            <DropdownPicker
              {...destinationStations}
              name={`${trip}.destinationStation`}
              testID={`thsr-bnb-precheck-${direction}-destination-station`}
              disabled
            />
          </Labelled>
        </Row>
        <Row>
          <Labelled label="date.select">
            <DropdownPicker
              name={`${trip}.departureDate`}
              options={dates}
              labels={dates}
              prefixIcon={<StyledIcon />}
              testID={`thsr-bnb-precheck-${direction}-departure-date`}
              disabled={dates.length === 1}
            />
          </Labelled>
          <Labelled label="departure_time">
            <DropdownPicker
              {...timeOptions}
              name={`${trip}.departureStartTime`}
              testID={`thsr-bnb-precheck-${direction}-departure-time`}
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

function Labelled({ label, children }: { label: MessageKey; children: ReactNode }) {
  const { t } = useLocale();
  return (
    <Column>
      <SelectorLabel>{t(label)}</SelectorLabel>
      {children}
    </Column>
  );
}
