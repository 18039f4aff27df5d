import { hashKey, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { type Control, useWatch } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import type { api, THSRTrainData } from '@/data/http';
import { STATION_LIST_MAP, TRAIN_CLASS } from '@/data/rules/rail';
import { type THSRPreCheckFormValues, trainParamsSchema } from './blocks/preCheckSchemas';

/** A train as the form offers it. */
export interface THSRTrainOption {
  trainNo: string;
  label: string;
  /** A second, smaller line. */
  tips: string;
  departureTime: string;
  arrivalTime: string;
}

const NO_TRAINS: THSRTrainData[] = [];

/**
 * The trains of one trip, as soon as all is known that they depend on. `beforeRequest` drops the train that was chosen
 * from an older list.
 */
export function useTrainList(
  tripPath: keyof THSRPreCheckFormValues,
  formControl: Control<THSRPreCheckFormValues>,
  passenger: number,
  token: string,
  requestTrains: typeof api.thsr.postOrderTHSRTrain,
  beforeRequest: () => void,
) {
  const { t } = useLocale();
  const [departureDate, departureStation, departureStartTime, destinationStation, trainClass] = useWatch({
    control: formControl,
    name: [
      `${tripPath}.departureDate`,
      `${tripPath}.departureStation`,
      `${tripPath}.departureStartTime`,
      `${tripPath}.destinationStation`,
      `${tripPath}.trainClass`,
    ],
  });
  const trainParams = {
    departureDate,
    trainClass,
    token,
    passenger,
    departureStation,
    destinationStation,
    departureStartTime,
  };

  const queryKey = ['postOrderTHSRTrain', trainParams] as const;
  const enabled = trainParamsSchema.safeParse(trainParams).success;

  // Not in `queryFn`: that doesn't run again for a list whose request is still under way.
  const askedList = enabled && hashKey(queryKey);
  const onListAsked = useEffectEvent(beforeRequest);
  useEffect(() => {
    if (askedList) onListAsked();
  }, [askedList]);

  const { data, isSuccess, isLoading } = useQuery({
    queryKey,
    queryFn: async () => {
      const { data } = await requestTrains({
        ...trainParams,
        departureStation: Number(departureStation),
        destinationStation: Number(destinationStation),
      });
      return data.trainDataList ?? NO_TRAINS;
    },
    enabled,
  });

  const nameStation = (id: string) => {
    const name = STATION_LIST_MAP[id];
    return name ? t(name) : '';
  };
  const comma = t('common_comma');

  const trainList = (data ?? NO_TRAINS).map((train): THSRTrainOption => {
    const { trainNo, departureTime, arrivalTime, duration } = train;
    const isStandard = train.trainClass === TRAIN_CLASS.standard;
    return {
      trainNo,
      departureTime,
      arrivalTime,
      label: [
        `${departureTime} (${nameStation(departureStation)}) - ${arrivalTime} (${nameStation(destinationStation)})`,
        `${t('travel.time')} ${duration.hour}h${duration.minute}m`,
      ].join(comma),
      tips: [
        `${t('train_number')} ${trainNo}`,
        t(isStandard ? 'class.type_standard.class' : 'class.type_business.class'),
      ].join(comma),
    };
  });
  return { trainList, isSuccess, isLoading };
}
