/*
 * Draws the row of buttons for the booked property: its map, the route description if there is
 * one, and its phone numbers. The contact button turns the usable numbers into choices, and
 * choosing one opens its dial address outside the app.
 */
import { useWindowDimensions } from 'react-native';

import { useLocale } from '@/core/locale';
import type { Bnb, PhoneRecord } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { openExternal } from '@/platform/openExternal';
import type { ShownOrder } from '../blocks/memberOrder';
import { getDialAddress, getPhoneFormat } from '../blocks/orderTexts';
import { BtnTitle, ButtonMulti, ButtonWrapper, HomIcon, PhoneIcon, RouteIcon } from './orderHeader.styles';
import { useChoices } from './useChoices';

const ROOM_FOR_ALL_LABELS = 375;

/** Where the booked property lies, how to get there and whom to call. */
export function BnbContactOptions({ bnb }: { bnb: ShownOrder['bnb'] }) {
  const { t } = useLocale();
  const choose = useChoices();
  const { width } = useWindowDimensions();
  const { trafficDescription } = bnb;
  // The contact button loses its label only when the window is narrow and the route button takes
  // up room too. At a width of 360 with a route description the icon stands alone, while without
  // one the label stays. The aria-label names the button in both cases.
  const hasContactLabel = width >= ROOM_FOR_ALL_LABELS || !trafficDescription;

  // A number needs both a country code and a value to be offered. The order of the list is the
  // order of the choices, mobile numbers before landlines.
  const callSomeone = () =>
    choose(
      [bnb.phone, bnb.phoneSecond, bnb.tel, bnb.telSecond]
        .filter((phone): phone is PhoneRecord => Boolean(phone?.countryCode && phone.value))
        .map((phone) => ({ text: getPhoneFormat(phone), onChoose: () => openExternal(getDialAddress(phone)) })),
    );

  return (
    <ButtonWrapper>
      <ButtonMulti
        testID="order-location"
        onPress={() => navigate(ROUTE_NAME_MAP.BNB_MAP, { bnb: bnb as unknown as Bnb, isHideDescription: true })}
      >
        <HomIcon />
        <BtnTitle>{t('view.title.location')}</BtnTitle>
      </ButtonMulti>
      {!!trafficDescription && (
        <ButtonMulti
          testID="order-route"
          onPress={() => navigate(ROUTE_NAME_MAP.MEMBER_ORDER_ROUTE_DIRECTION, { trafficDescription })}
        >
          <RouteIcon />
          <BtnTitle>{t('member.order_detai.route')}</BtnTitle>
        </ButtonMulti>
      )}
      <ButtonMulti testID="order-contact" aria-label={t('member.property_contact')} $isLast onPress={callSomeone}>
        <PhoneIcon />
        {!!hasContactLabel && <BtnTitle>{t('member.property_contact')}</BtnTitle>}
      </ButtonMulti>
    </ButtonWrapper>
  );
}
