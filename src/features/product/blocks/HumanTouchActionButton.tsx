/*
 * Floats a contact button over a page and, after an optional delay, a tooltip that hides again by
 * itself. Both exist only while the screen has focus: losing it clears the timers and draws
 * nothing, and coming back starts the delay afresh. A press hides the tooltip, logs the contact
 * with the params of a list or a product page, and hands the subject on to the contact screen.
 */
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, ZuRivivere } from '@/core/tracking';
import {
  AUTO_TOOLTIP_DISPLAY_DURATION,
  getListContactTrackingParams,
  getViewContactTrackingParams,
  HUMAN_TOUCH_PAGE_TYPE,
  type HumanTouchPageType,
} from '@/data/rules/customerService';
import { navigate, ROUTE_NAME_MAP, useDeed, useIsFocused } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import {
  ActionButtonWrap,
  TooltipArrow,
  TooltipBubble,
  TooltipContainer,
  TooltipText,
} from './HumanTouchActionButton.styles';

type ContactSubject = {
  pageType?: HumanTouchPageType;
  hostId?: number;
  /** The product's type, or the one that a list is about. */
  bnbTypeId?: number;
  bnbTypeName?: string;
  activityId?: number;
  /** The page shows its bottom bar, which the button must clear. */
  isShiftInView?: boolean;
  countryId?: number;
  cruiseSubProductLine?: string;
};

/**
 * The contact screen receives the same subject as the button, so a field added to `ContactSubject`
 * becomes a route param too.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    HumanTouch: ContactSubject;
  }
}

type HumanTouchActionButtonProps = ContactSubject & {
  /** Milliseconds after which a tooltip invites the guest; without it there is none. */
  autoTooltipDelay?: number;
  /** The destination that a list is about. */
  gitPoi?: string;
};

/** The way to customer service, floating over a list or a product. Draw it last in the page. */
export function HumanTouchActionButton({
  pageType = HUMAN_TOUCH_PAGE_TYPE.VIEW,
  isShiftInView = false,
  autoTooltipDelay,
  gitPoi,
  ...subject
}: HumanTouchActionButtonProps) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const [isTooltipShown, setIsTooltipShown] = useState(false);

  useEffect(() => {
    // A delay of 0 still counts as a delay; only a missing one turns the tooltip off.
    if (!isFocused || autoTooltipDelay === undefined) return undefined;
    // Both times run from the same start, so the display duration is added to the delay. With a
    // delay of 3000, the tooltip hides at 3000 plus that duration.
    const timers = [
      setTimeout(() => setIsTooltipShown(true), autoTooltipDelay),
      setTimeout(() => setIsTooltipShown(false), autoTooltipDelay + AUTO_TOOLTIP_DISPLAY_DURATION),
    ];
    // Runs on blur, on a new delay and on unmount. Clearing the timers alone would leave a tooltip
    // that is already open in state, and it would be back at once on the next focus.
    return () => {
      timers.forEach(clearTimeout);
      setIsTooltipShown(false);
    };
  }, [isFocused, autoTooltipDelay]);

  const [openMenu] = useDeed(() => {
    setIsTooltipShown(false);
    const { bnbTypeId, activityId } = subject;
    ZuRivivere.logEvent(
      GA_STANDARD_EVENT.CONTACT_CUSTOMER_SERVICE,
      pageType === HUMAN_TOUCH_PAGE_TYPE.LIST
        ? getListContactTrackingParams({ contactType: 'open', bnbTypeId, gitPoi })
        : getViewContactTrackingParams({ contactType: 'open', bnbTypeId, activityId }),
    );
    // `gitPoi` and the tooltip delay were taken out of `subject` above and so stay behind. The
    // page type and the bar flag are passed separately, with their defaults filled in.
    navigate(ROUTE_NAME_MAP.HUMAN_TOUCH, { pageType, isShiftInView, ...subject });
  });

  // Must stay below the hooks, which React needs in the same order on each render.
  if (!isFocused) return null;
  // The lines also serve as React keys, so the two translations must differ. A screen reader gets
  // them joined as one label.
  const invitation = [t('human_touch_contact_button_tooltip_1'), t('human_touch_contact_button_tooltip_2')];
  // Both the button and the tooltip are placed from this edge. With an inset of 34 and the bar in
  // view it is 104, and the styles add 8 for the button and 60 for the tooltip.
  const edge = bottom + (isShiftInView ? 70 : 0);
  return (
    <>
      {!!isTooltipShown && (
        <TooltipContainer
          testID="human-touch-tooltip"
          accessible
          accessibilityRole="text"
          aria-label={invitation.join(' ')}
          $edge={edge}
        >
          <TooltipBubble>
            {invitation.map((line) => (
              <TooltipText key={line}>{line}</TooltipText>
            ))}
          </TooltipBubble>
          <TooltipArrow />
        </TooltipContainer>
      )}
      <ActionButtonWrap $edge={edge}>
        <Button
          type="outline"
          size="large"
          level="primary"
          shape="pill"
          icon={{ type: 'solid', name: 'conversation' }}
          testID="human-touch-action-btn"
          onPress={openMenu}
        >
          {t('human_touch_contact_button_appmobile')}
        </Button>
      </ActionButtonWrap>
    </>
  );
}
