/*
 * Frames a checkout step in one scrolling form: coupon offer and booking summary on top, the
 * step's sections in the middle, a notice and two buttons below. The product, itinerary and prices
 * come from the checkout context, while each step supplies its sections and what the buttons do.
 * Messages appear in a layer outside the scroll view, so they stay in place while the form moves.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { THSRUpsellingSummary } from '@/features/orders/blocks/THSRUpsellingSummary';
import { LimitedTimeCoupon } from '@/features/product/blocks/LimitedTimeCoupon';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { NoticeUnPayWording, NoticeUnPayWordingWrap } from '@/ui/form/checkPage.styles';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { Button } from '@/ui/widgets/Button';
import { FlashMessageLayer } from '@/ui/widgets/FlashMessageLayer';
import { openProperty } from '../openProperty';
import { ButtonContainer, Container, pageStyle } from './CheckFormLayout.styles';
import { getPriceDetails } from './couponList';
import { useFlashMessage } from './FlashMessageContext';
import { useTHSRUpsellingCheckContext } from './THSRUpsellingCheckContext';

/**
 * A button without `disabled` can be pressed.
 */
type StepButton = { label: string; onPress: () => void; disabled?: boolean };

type CheckFormLayoutProps = {
  /**
   * Also the stem for the buttons' ids: "x" gives "x-next" and "x-back".
   */
  testID: string;
  nextButtonProps: StepButton;
  backButtonProps: StepButton;
  children: ReactNode;
};

/** The frame of both steps: what is booked, the step's sections, and the ways on and back. */
export function CheckFormLayout({ testID, nextButtonProps, backButtonProps, children }: CheckFormLayoutProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  // The layer at the end of the frame attaches to this ref, and whoever shares the provider can
  // show messages through it. A message sent before the layer is mounted is dropped.
  const { flashMessageRef } = useFlashMessage();
  const { bnb, memberOrder, itinerary, preview } = useTHSRUpsellingCheckContext();
  // Joins the order's id and name with the kind flags of bnb. Comparing with true turns a missing
  // flag into false, so both openProperty and the detail sheet get real booleans.
  const property = {
    id: memberOrder.bnbId,
    name: memberOrder.bnbName,
    isActivity: bnb.isActivity === true,
    isGroup: bnb.isGroup === true,
  };

  // Hands the sheet everything as route parameters, with the prices and itinerary as they are at
  // the press.
  function openDetail() {
    // A direction that isn't travelled may be null here; it is passed on as undefined below, while
    // a real one goes through unchanged.
    const { inbound, outbound, passengerCount, ticketCount } = itinerary;
    navigate(ROUTE_NAME_MAP.THSR_UPSELLING_CHECK_DETAIL, {
      bnb: property,
      currency: preview.currency,
      ...getPriceDetails(preview),
      thsrUpsellingInfo: {
        inbound: inbound ?? undefined,
        outbound: outbound ?? undefined,
        passengerCount,
        ticketCount,
      },
    });
  }

  // The bottom inset is added inside the scrolled content, so the last button can be scrolled
  // clear of the screen's edge. Messages float 16 px above the same inset: with an inset of 34
  // they sit at 50.
  return (
    <Container>
      <FormScrollView
        testID={testID}
        style={pageStyle}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <LimitedTimeCoupon showFlashMessage={(message) => flashMessageRef.current?.showMessage(message)} />
        <THSRUpsellingSummary
          bnbName={memberOrder.bnbName}
          navToViewPage={() => openProperty(property)}
          onDetailPress={openDetail}
        />
        {children}
        <NoticeUnPayWordingWrap>
          <NoticeUnPayWording>{t('check.block.wording.emergency')}</NoticeUnPayWording>
        </NoticeUnPayWordingWrap>
        <ButtonContainer>
          <Button testID={`${testID}-next`} size="large" isFluid {...getPress(nextButtonProps)}>
            {nextButtonProps.label}
          </Button>
          <Button
            testID={`${testID}-back`}
            type="outline"
            level="secondary"
            size="large"
            isFluid
            {...getPress(backButtonProps)}
          >
            {backButtonProps.label}
          </Button>
        </ButtonContainer>
      </FormScrollView>
      <FlashMessageLayer ref={flashMessageRef} bottom={bottom + 16} />
    </Container>
  );
}

/**
 * Leaves out the label, which is rendered as the button's child and shouldn't be spread onto it as
 * a prop. { label, onPress } becomes { onPress, disabled: false }. Being a const below its use is
 * fine, as it is first called when the layout renders, after the module has loaded.
 */
const getPress = ({ onPress, disabled = false }: StepButton) => ({ onPress, disabled });
