import { zodResolver } from '@hookform/resolvers/zod';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { FormProvider, useForm, useFormState, useWatch } from 'react-hook-form';
import type { ScrollViewInstance } from 'react-native';

import {
  getFarStation,
  isBookingDateExceedLimit,
  THSR_OVER_BOOKABLE_DAY_TRAIN_NO,
  TRAIN_CLASS,
} from '@/data/rules/rail';
import { useAppLoading } from '@/data/useAppLoading';
import { createTripPayload } from '@/features/rail-tickets/blocks/createTripPayload';
import { PriceSection } from '@/features/rail-tickets/blocks/PriceSection';
import {
  preCheckFormOverBookableDaySchema,
  preCheckFormSchema,
  type THSRPreCheckFormValues,
  type THSRTripFormValues,
} from '@/features/rail-tickets/blocks/preCheckSchemas';
import { THSROrderNotification } from '@/features/rail-tickets/blocks/THSROrderNotification';
import { TripSelectBlock } from '@/features/rail-tickets/blocks/TripSelectBlock';
import { Section } from '@/features/rail-tickets/blocks/tripSelection.styles';
import { useCurrentPrice } from '@/features/rail-tickets/blocks/useCurrentPrice';
import { useDropdownOptions } from '@/features/rail-tickets/blocks/useDropdownOptions';
import { usePreCheckDialog } from '@/features/rail-tickets/blocks/usePreCheckDialog';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams } from '@/navigation';
import { FormErrorProvider } from '@/ui/form/FormErrorContext';
import { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import { OVModal } from '@/ui/widgets/OVModal';
import { TicketSection } from './TicketSection';
import { countTickets, FIRST_COUNTS, getTickets, isTicketMissing, type People } from './ticketCounts';
import { getReturnDates } from './travelDates';

type THSRBnbPreCheckFormProps = {
  people: People;
  /** The id of the station that serves the stay. */
  bnbStation: string;
  /** The day of the check-in. */
  outBoundDepartureDate: string;
  /** The day of the check-out, the first on which guests may travel home. */
  inBoundDepartureDate: string;
  preCheckApiToken: string;
  scrollView: RefObject<ScrollViewInstance | null>;
};

const NO_TRAIN = {
  departureStartTime: '',
  trainClass: TRAIN_CLASS.standard,
  trainNo: '',
  departureTime: '',
  arrivalTime: '',
};

/** Tickets for all guests of a stay, their trains there and back, and what it comes to. */
export function THSRBnbPreCheckForm({
  people,
  bnbStation,
  outBoundDepartureDate,
  inBoundDepartureDate,
  preCheckApiToken,
  scrollView,
}: THSRBnbPreCheckFormProps) {
  const params = useRouteParams(ROUTE_NAME_MAP.THSR_BNB_PRE_CHECK);
  const appLoading = useAppLoading();
  const { getStationOptions } = useDropdownOptions();
  const [counts, setCounts] = useState(FIRST_COUNTS);
  const { dialog, showPriceFailure, askToLeave } = usePreCheckDialog();
  const { registerFieldRef, scrollToFirstError } = useFormErrorScroll();

  const isOverBookableDay = isBookingDateExceedLimit(outBoundDepartureDate, inBoundDepartureDate);
  const farStation = getFarStation([bnbStation]);
  const form = useForm<THSRPreCheckFormValues>({
    defaultValues: {
      outboundTrip: {
        ...NO_TRAIN,
        departureStation: farStation,
        destinationStation: bnbStation,
        departureDate: outBoundDepartureDate,
      },
      inboundTrip: {
        ...NO_TRAIN,
        departureStation: bnbStation,
        destinationStation: farStation,
        departureDate: inBoundDepartureDate,
      },
    },
    resolver: zodResolver(isOverBookableDay ? preCheckFormOverBookableDaySchema : preCheckFormSchema),
    shouldFocusError: false,
  });
  const { control, handleSubmit, setValue, subscribe } = form;
  const { isDirty, isSubmitted } = useFormState({ control });
  const [homeStation, returnStation] = useWatch({
    control,
    name: ['outboundTrip.departureStation', 'inboundTrip.destinationStation'],
  });

  const { currentPrice, mutateEstimatedPrice, setCurrentPrice, isPriceLoading } = useCurrentPrice(showPriceFailure);
  const forgetPrice = useEffectEvent(() => setCurrentPrice(null));
  useEffect(() => subscribe({ formState: { values: true }, callback: () => forgetPrice() }), [subscribe]);

  const isShort = isTicketMissing(counts, people);

  /** The button stands far below what is missing. Tickets come before trains, which change with them. */
  const showMissing = (errors: object) => scrollToFirstError({ ...errors, tickets: isShort }, scrollView);

  async function goOn({ outboundTrip, inboundTrip }: THSRPreCheckFormValues) {
    if (isShort) {
      showMissing({});
      return;
    }

    function createItinerary(droppedFields: (keyof THSRTripFormValues)[]) {
      const create = (trip: THSRTripFormValues) =>
        createTripPayload(
          isOverBookableDay ? { ...trip, trainNo: THSR_OVER_BOOKABLE_DAY_TRAIN_NO } : trip,
          getTickets(counts),
          droppedFields,
        );
      return { outbound: create(outboundTrip), inbound: create(inboundTrip) };
    }

    if (currentPrice === null) {
      await mutateEstimatedPrice({
        itinerary: createItinerary(['departureStartTime', 'departureTime', 'arrivalTime']),
        token: preCheckApiToken,
      });
      return;
    }
    appLoading.handOver();
    const thsrInfo = {
      itinerary: createItinerary(['departureStartTime']),
      token: preCheckApiToken,
      price: currentPrice,
      freeChildCount: counts.freeChild,
    };
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.MAIN_STACK,
      params: { screen: ROUTE_NAME_MAP.CHECK, params: { ...params, thsrInfo } },
    });
  }

  const [submit] = useDeed(() => handleSubmit(goOn, showMissing)());

  const trip = {
    isOverBookableDay,
    ticketCount: countTickets(counts),
    token: preCheckApiToken,
    testIDPrefix: 'thsr-bnb-precheck',
  };
  return (
    <FormProvider {...form}>
      <FormErrorProvider registerFieldRef={registerFieldRef}>
        <TicketSection
          people={people}
          counts={counts}
          onChange={(newCounts) => {
            setCounts(newCounts);
            setCurrentPrice(null);
          }}
          isShortfallShown={isShort && (isDirty || isSubmitted)}
        />
        <TripSelectBlock
          {...trip}
          direction="outbound"
          title="outbound.Journey_title"
          departureStations={getStationOptions(bnbStation)}
          destinationStations={getStationOptions(homeStation, [bnbStation])}
          // Guests travel back to where they came from.
          onDepartureStationChange={(station) => setValue('inboundTrip.destinationStation', station)}
          dates={[outBoundDepartureDate]}
        />
        <TripSelectBlock
          {...trip}
          direction="inbound"
          title="return.Journey_title"
          departureStations={getStationOptions(returnStation, [bnbStation])}
          destinationStations={getStationOptions(bnbStation)}
          isDestinationFixed
          dates={getReturnDates(inBoundDepartureDate)}
        />
      </FormErrorProvider>
      <Section>
        <THSROrderNotification />
      </Section>
      <PriceSection
        testIDPrefix="thsr-bnb-precheck"
        price={currentPrice}
        isLoading={isPriceLoading}
        isDisabled={!isDirty && !isOverBookableDay}
        onSubmit={submit}
        onLeave={askToLeave}
      />
      <OVModal {...dialog} />
    </FormProvider>
  );
}
