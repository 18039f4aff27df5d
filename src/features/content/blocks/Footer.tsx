/*
 * Offers two buttons, one that dials customer service and one that opens a chat. Each press logs
 * the contact first and then leaves through openExternal. The chat link depends on the current
 * route, and the bar's measured height goes to the journey context, where there is a handler for
 * it.
 */
import { useRoute } from '@react-navigation/native';

import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, ZuRivivere } from '@/core/tracking';
import { CONTACT_TYPE, type ContactType } from '@/data/rules/customerService';
import { openExternal } from '@/platform/openExternal';
import { FooterButton } from '../FooterButton';
import { getMaacByPathname, useRoutePath } from '../footerLinks';
import { ButtonGroup, ButtonText, FixedFooter, LineIcon, PhoneIcon } from './Footer.styles';
import { useJourneyContext } from './JourneyPageContext';

type FooterProps = {
  /** The extension that the phone dials after the number. */
  ext?: string;
  /**
   * When set, it replaces itemCategory and creativeName in the event.
   */
  promotionName?: string;
  itemCategory?: string;
  creativeName?: string | null;
  /** More fields for analytics; they win over the others. */
  trackingObject?: Record<string, unknown>;
};

/** Customer service by phone and LINE, at the lower edge of a promotion page. Draw it after the scrolling content. */
export function Footer({ ext, promotionName, itemCategory, creativeName, trackingObject }: FooterProps) {
  const { t } = useLocale();
  const { name, params } = useRoute();
  const { handleFooterHeight } = useJourneyContext();
  // A route without a link of its own falls back to the configured one.
  const chat = getMaacByPathname(useRoutePath(name, params)) ?? envConfig.MAAC_FALLBACK_LINK;

  // Without promotionName and itemCategory, the spread adds no fields and the contact type is sent
  // with trackingObject alone. An empty creativeName is sent as null. As trackingObject is spread
  // last, it can even replace contact_type.
  function report(contactType: ContactType) {
    ZuRivivere.logEvent(GA_STANDARD_EVENT.CONTACT_CUSTOMER_SERVICE, {
      ...(promotionName
        ? { promotion_name: promotionName }
        : itemCategory && { item_category: itemCategory, creative_name: creativeName || null }),
      contact_type: contactType,
      ...trackingObject,
    });
  }

  function call() {
    report(CONTACT_TYPE.TEL);
    // The comma makes the phone pause before it dials the extension: ext "12" ends the link in
    // ",12", and no ext adds nothing.
    openExternal(`tel:${envConfig.CONTACT_TEL_INTL}${ext ? `,${ext}` : ''}`);
  }

  function openChat() {
    report(CONTACT_TYPE.LINE);
    openExternal(chat);
  }

  const callText = t('human_touch_contact_button_tel');
  const chatText = t('common.contact_cs_line');
  // Layout runs again when the bar's size changes, for example when a label wraps, so the context
  // gets the new height.
  return (
    <FixedFooter onLayout={({ nativeEvent }) => handleFooterHeight?.(nativeEvent.layout.height)}>
      <ButtonGroup>
        <FooterButton
          testID="promotion-footer-tel-btn"
          accessibilityRole="button"
          accessibilityLabel={callText}
          accessibilityHint={callText}
          onPress={call}
        >
          <PhoneIcon />
          <ButtonText>{callText}</ButtonText>
        </FooterButton>
        <FooterButton
          testID={`promotion-footer-line-btn-${chat}`}
          accessibilityRole="button"
          accessibilityLabel={chatText}
          accessibilityHint={chatText}
          onPress={openChat}
        >
          <LineIcon />
          <ButtonText>{chatText}</ButtonText>
        </FooterButton>
      </ButtonGroup>
    </FixedFooter>
  );
}
