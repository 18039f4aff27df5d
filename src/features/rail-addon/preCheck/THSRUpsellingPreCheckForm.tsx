import { zodResolver } from '@hookform/resolvers/zod';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { FormProvider, useForm, useFormState, useWatch } from 'react-hook-form';
import type { ScrollViewInstance } from 'react-native';

import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { api, type THSRItinerary, type THSRTicketCounts } from '@/data/http';
import {
  ADD_ON_TYPE,
  ADD_ON_TYPE_TRACK_STRING,
  type AddOnType,
  getFarStation,
  getTicketCount,
  TRAIN_CLASS,
} from '@/data/rules/rail';
import { useAppLoading } from '@/data/useAppLoading';
import { THSRUpsellingOrderNotification } from '@/features/orders/blocks/THSRUpsellingOrderNotification';
import { createTripPayload } from '@/features/rail-tickets/blocks/createTripPayload';
import { PriceSection } from '@/features/rail-tickets/blocks/PriceSection';
import {
  type THSRPreCheckFormValues,
  type THSRTripFormValues,
  upsellingPreCheckInboundSchema,
  upsellingPreCheckOutboundSchema,
  upsellingPreCheckRoundTripSchema,
} from '@/features/rail-tickets/blocks/preCheckSchemas';
import { TripSelectBlock } from '@/features/rail-tickets/blocks/TripSelectBlock';
import { Section } from '@/features/rail-tickets/blocks/tripSelection.styles';
import { useCurrentPrice } from '@/features/rail-tickets/blocks/useCurrentPrice';
import { useDropdownOptions } from '@/features/rail-tickets/blocks/useDropdownOptions';
import { usePreCheckDialog } from '@/features/rail-tickets/blocks/usePreCheckDialog';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams } from '@/navigation';
import { FormErrorProvider } from '@/ui/form/FormErrorContext';
import { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import { OVModal } from '@/ui/widgets/OVModal';
import { AddOnTicketSection } from './AddOnTicketSection';
import { AddOnTypeSection } from './AddOnTypeSection';
import { getAddOnChoices, getFirstAddOnType, getRemaining, getTravelDates, type TicketLimit } from './addOnRules';

type THSRUpsellingPreCheckFormProps = {
  ticketLimit: TicketLimit;
  /** The ids of the stations that serve the property, the nearest first. */
  bnbStations: string[];
  mainOrderStartDate: string;
  mainOrderEndDate: string;
  preCheckApiToken: string;
  orderId: string;
  bnbId: number;
  scrollView: RefObject<ScrollViewInstance | null>;
};

const NO_TICKETS: THSRTicketCounts = { adult: 0, child: 0, senior: 0, disabled: 0 };

const NO_TRAIN = {
  departureDate: '',
  departureStartTime: '',
  trainClass: TRAIN_CLASS.standard,
  trainNo: '',
  departureTime: '',
  arrivalTime: '',
};

/** A trip that is not bought may stay empty. */
export function getUpsellingPreCheckFormSchema(addOnType: AddOnType | undefined) {
  if (addOnType === ADD_ON_TYPE.INBOUND) return upsellingPreCheckInboundSchema;
  return addOnType === ADD_ON_TYPE.OUTBOUND ? upsellingPreCheckOutboundSchema : upsellingPreCheckRoundTripSchema;
}

/** Which trips, tickets and trains are added to an order, and what they come to. */
export function THSRUpsellingPreCheckForm({
  ticketLimit,
  bnbStations,
  mainOrderStartDate,
  mainOrderEndDate,
  preCheckApiToken,
  orderId,
  bnbId,
  scrollView,
}: THSRUpsellingPreCheckFormProps) {
  // Tickets are sold until a certain hour, so each drawing looks at the clock.
  'use no memo';
  const appLoading = useAppLoading();
  const params = useRouteParams(ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK);
  const { getStationOptions } = useDropdownOptions();
  const { dialog, showPriceFailure, askToLeave } = usePreCheckDialog();
  const { registerFieldRef, scrollToFirstError } = useFormErrorScroll();
  const [addOnType, setAddOnType] = useState(() => getFirstAddOnType(ticketLimit));
  const [counts, setCounts] = useState(NO_TICKETS);

  const [bnbStation = ''] = bnbStations;
  const farStation = getFarStation(bnbStations);
  const form = useForm<THSRPreCheckFormValues>({
    defaultValues: {
      outboundTrip: { ...NO_TRAIN, departureStation: farStation, destinationStation: bnbStation },
      inboundTrip: { ...NO_TRAIN, departureStation: bnbStation, destinationStation: farStation },
    },
    resolver: zodResolver(getUpsellingPreCheckFormSchema(addOnType)),
    shouldFocusError: false,
  });
  const { control, getValues, handleSubmit, setValue, subscribe } = form;
  const { isDirty } = useFormState({ control });
  const [outFrom, outTo, backFrom, backTo] = useWatch({
    control,
    name: [
      'outboundTrip.departureStation',
      'outboundTrip.destinationStation',
      'inboundTrip.departureStation',
      'inboundTrip.destinationStation',
    ],
  });

  const { currentPrice, mutateEstimatedPrice, setCurrentPrice, isPriceLoading } = useCurrentPrice(
    showPriceFailure,
    api.thsr.postSubOrderTHSRPrice,
  );
  const forgetPrice = useEffectEvent(() => setCurrentPrice(null));
  useEffect(() => subscribe({ formState: { values: true }, callback: () => forgetPrice() }), [subscribe]);

  const stay = { checkIn: mainOrderStartDate, checkOut: mainOrderEndDate };
  const dates = getTravelDates(stay, addOnType);

  function followDates() {
    const offered = getTravelDates(stay, addOnType);
    for (const direction of ['outbound', 'inbound'] as const) {
      const days = offered[direction];
      const chosenDay = getValues(`${direction}Trip.departureDate`);
      const keptDay = days.includes(chosenDay) ? chosenDay : '';
      const day = days.length === 1 ? days[0]! : keptDay;
      if (day === chosenDay) continue;
      // The train goes with its day, at once: a submit must not book it on the only day that is left.
      setValue(`${direction}Trip.departureDate`, day);
      setValue(`${direction}Trip.trainNo`, '');
    }
  }
  const onDatesChange = useEffectEvent(followDates);
  const offeredDays = JSON.stringify(dates);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the lists are new at each drawing; their days count.
  useEffect(() => onDatesChange(), [offeredDays]);

  function chooseType(type: AddOnType) {
    ZuRivivere.logEvent(TRACKING_EVENT.THSR_SELECT_ADD_ONN_TYPE, { add_on_type: ADD_ON_TYPE_TRACK_STRING[type] });
    setAddOnType(type);
    setCounts(NO_TICKETS);
    setCurrentPrice(null);
  }

  async function goOn({ outboundTrip, inboundTrip }: THSRPreCheckFormValues) {
    function createItinerary(droppedFields: (keyof THSRTripFormValues)[]): THSRItinerary {
      const create = (trip: THSRTripFormValues) => createTripPayload(trip, counts, droppedFields);
      return {
        inbound: addOnType === ADD_ON_TYPE.OUTBOUND ? null : create(inboundTrip),
        outbound: addOnType === ADD_ON_TYPE.INBOUND ? null : create(outboundTrip),
      };
    }

    if (!currentPrice) {
      const itinerary = createItinerary(['departureStartTime', 'departureTime', 'arrivalTime']);
      await mutateEstimatedPrice({ bnbId, orderId, itinerary });
      return;
    }
    appLoading.handOver();
    const thsrUpsellingInfo = {
      itinerary: createItinerary(['departureStartTime']),
      token: preCheckApiToken,
      price: currentPrice,
    };
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.MAIN_STACK,
      params: { screen: ROUTE_NAME_MAP.THSR_UPSELLING_CHECK, params: { ...params, thsrUpsellingInfo } },
    });
  }

  const [submit] = useDeed(() => {
    // The sale of a day may have closed since the last drawing.
    followDates();
    // The button stands far below what is missing.
    return handleSubmit(goOn, (errors) => scrollToFirstError(errors, scrollView))();
  });

  const ticketCount = getTicketCount(counts);
  const trip = {
    ticketCount,
    token: preCheckApiToken,
    requestTrains: api.thsr.postSubOrderTHSRTrain,
    testIDPrefix: 'thsr-upselling-precheck',
  };
  return (
    <FormProvider {...form}>
      <AddOnTypeSection choices={getAddOnChoices(stay, ticketLimit)} addOnType={addOnType} onChange={chooseType} />
      {!!addOnType && (
        <AddOnTicketSection
          addOnType={addOnType}
          counts={counts}
          remaining={getRemaining(counts, addOnType, ticketLimit)}
          onChange={(type, count) => {
            setCounts({ ...counts, [type]: count });
            setCurrentPrice(null);
          }}
        />
      )}
      <FormErrorProvider registerFieldRef={registerFieldRef}>
        {!!addOnType && addOnType !== ADD_ON_TYPE.INBOUND && (
          <TripSelectBlock
            {...trip}
            direction="outbound"
            title="outbound.Journey_title"
            departureStations={getStationOptions(outTo)}
            destinationStations={getStationOptions(outFrom, bnbStations)}
            // Guests leave from where they arrived.
            onDestinationStationChange={(station) => setValue('inboundTrip.departureStation', station)}
            dates={dates.outbound}
          />
        )}
        {!!addOnType && addOnType !== ADD_ON_TYPE.OUTBOUND && (
          <TripSelectBlock
            {...trip}
            direction="inbound"
            title="return.Journey_title"
            departureStations={getStationOptions(backTo, bnbStations)}
            destinationStations={getStationOptions(backFrom)}
            onDepartureStationChange={(station) => setValue('outboundTrip.destinationStation', station)}
            isDepartureFixed={addOnType === ADD_ON_TYPE.ROUND_TRIP}
            dates={dates.inbound}
          />
        )}
      </FormErrorProvider>
      <Section>
        <THSRUpsellingOrderNotification />
      </Section>
      <PriceSection
        testIDPrefix="thsr-upselling-precheck"
        // A price of nothing is asked for again.
        price={currentPrice || null}
        isLoading={isPriceLoading}
        isDisabled={!isDirty || ticketCount === 0}
        onSubmit={submit}
        onLeave={askToLeave}
      />
      <OVModal {...dialog} />
    </FormProvider>
  );
}
