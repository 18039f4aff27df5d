import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent, useState } from 'react';
import { FormProvider, useForm, useFormState, useWatch } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { getErrorCode, getErrorMessage } from '@/data/http';
import { isBookingDateExceedLimit, THSR_OVER_BOOKABLE_DAY_TRAIN_NO, TRAIN_CLASS } from '@/data/rules/rail';
import { useAppDispatch } from '@/data/store';
import { setAppLoading } from '@/data/store/app';
import { goBack, navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { OVModal, type OVModalProps } from '@/ui/widgets/OVModal';
import { createTripPayload } from './blocks/createTripPayload';
import {
  preCheckFormOverBookableDaySchema,
  preCheckFormSchema,
  type THSRPreCheckFormValues,
  type THSRTripFormValues,
} from './blocks/preCheckSchemas';
import { THSROrderNotification } from './blocks/THSROrderNotification';
import { TripSection } from './blocks/TripSection';
import { ButtonSectionWrapper, PriceText, PriceWrapper, Section } from './blocks/tripSelection.styles';
import { useCurrentPrice } from './blocks/useCurrentPrice';
import { useDropdownOptions } from './blocks/useDropdownOptions';
import { TicketSection } from './TicketSection';
import { countTickets, FIRST_COUNTS, getTickets, isTicketMissing, type People } from './ticketCounts';
import { getFarStation, getReturnDates } from './travelDates';

type THSRBnbPreCheckFormProps = {
  people: People;
  /** The id of the station that serves the stay. */
  bnbStation: string;
  /** The day of the check-in. */
  outBoundDepartureDate: string;
  /** The day of the check-out, the first on which guests may travel home. */
  inBoundDepartureDate: string;
  preCheckApiToken: string;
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
}: THSRBnbPreCheckFormProps) {
  const params = useRouteParams(ROUTE_NAME_MAP.THSR_BNB_PRE_CHECK);
  const { t, currency, formatMoney } = useLocale();
  const dispatch = useAppDispatch();
  const { getStationOptions } = useDropdownOptions();
  const [counts, setCounts] = useState(FIRST_COUNTS);
  const [dialog, setDialog] = useState<OVModalProps>({});
  const closeDialog = () => setDialog((shown) => ({ ...shown, isVisible: false }));

  const isOverBookableDay = isBookingDateExceedLimit(outBoundDepartureDate, inBoundDepartureDate);
  const farStation = getFarStation(bnbStation);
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

  function showPriceFailure(error: unknown) {
    const code = getErrorCode(error);
    const title = t('alert.wording.headsup');
    setDialog({
      isVisible: true,
      title: code === undefined ? title : `${title} (${code})`,
      message: getErrorMessage(error) ?? t('alert.wording.unexpected_error'),
      positiveButton: { text: t('common_confirm'), onPress: closeDialog },
    });
  }

  function askToLeave() {
    ZuRivivere.logEvent(TRACKING_EVENT.THSR_PRE_CHECK_RETURN, { back_to_room_page: 'pre_check_thsr' });
    setDialog({
      isVisible: true,
      title: t('alert.wording.headsup'),
      message: t('alert.wording.thsr_lose_info'),
      negativeButton: {
        text: t('alert.button.leave'),
        onPress: () => {
          closeDialog();
          goBack();
        },
      },
      positiveButton: { text: t('activity_customer_info_page_alert_back_btn_stay'), onPress: closeDialog },
    });
  }

  const isShort = isTicketMissing(counts, people);

  function goOn({ outboundTrip, inboundTrip }: THSRPreCheckFormValues) {
    if (isShort) return;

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
      mutateEstimatedPrice({
        itinerary: createItinerary(['departureStartTime', 'departureTime', 'arrivalTime']),
        token: preCheckApiToken,
      });
      return;
    }
    dispatch(setAppLoading(true));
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

  const trip = {
    isOverBookableDay,
    ticketCount: countTickets(counts),
    token: preCheckApiToken,
    testIDPrefix: 'thsr-bnb-precheck',
  };
  return (
    <FormProvider {...form}>
      <TicketSection
        people={people}
        counts={counts}
        onChange={(newCounts) => {
          setCounts(newCounts);
          setCurrentPrice(null);
        }}
        isShortfallShown={isShort && (isDirty || isSubmitted)}
      />
      <TripSection
        {...trip}
        direction="outbound"
        title="outbound.Journey_title"
        departureStations={getStationOptions(bnbStation)}
        destinationStations={getStationOptions(homeStation, [bnbStation])}
        // Guests travel back to where they came from.
        onDepartureStationChange={(station) => setValue('inboundTrip.destinationStation', station)}
        dates={[outBoundDepartureDate]}
      />
      <TripSection
        {...trip}
        direction="inbound"
        title="return.Journey_title"
        departureStations={getStationOptions(returnStation, [bnbStation])}
        destinationStations={getStationOptions(bnbStation)}
        isDestinationFixed
        dates={getReturnDates(inBoundDepartureDate)}
      />
      <Section>
        <THSROrderNotification />
      </Section>
      <Section>
        <ButtonSectionWrapper>
          <PriceWrapper>
            <PriceText testID="thsr-bnb-precheck-price">
              {t('pre_check_THSR_estimated_amount_calculation_des', {
                price: currentPrice === null ? '---' : formatMoney(currentPrice, currency, true).number,
              })}
            </PriceText>
          </PriceWrapper>
          <Button
            testID="thsr-bnb-precheck-submit-btn"
            size="large"
            isFluid
            isLoading={isPriceLoading}
            disabled={!isDirty && !isOverBookableDay}
            onPress={() => {
              if (!isPriceLoading) void handleSubmit(goOn)();
            }}
          >
            {t(currentPrice === null ? 'pre.check_THSR.estimated.amount.calculation.button' : 'check.button.next_step')}
          </Button>
          <Button
            testID="thsr-bnb-precheck-leave-btn"
            type="outline"
            level="secondary"
            size="large"
            isFluid
            onPress={askToLeave}
          >
            {t('pre.check_THSR.return_to.room.type.button')}
          </Button>
        </ButtonSectionWrapper>
      </Section>
      <OVModal {...dialog} />
    </FormProvider>
  );
}
