import type { StyleProp, ViewStyle } from 'react-native';

import { useLocale } from '@/core/locale';
import { MEMBER_ENTER_LOGIN_FROM, trackEnteredLoginFrom, ZuRivivere } from '@/core/tracking';
import { useAppSelector } from '@/data/store';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { LinkText, LinkWrap, Logo, TagText, TagWrap } from './MemberPriceTag.styles';

export type MemberPriceTagProps = {
  hasMemberDiscountPrice?: boolean;
  /** Named in the visitor's link; without it the link only promises more. */
  memberDiscountPrice?: number | null;
  /** The page that shows the tag, for the reports. */
  from?: 'List' | 'View' | 'Map' | '';
  isActivity?: boolean;
  /** The price leaves out a cleaning fee that shows after the login. */
  hasCleanFee?: boolean;
  showPerPersonPrice?: boolean;
  size?: 'medium' | 'large';
  style?: StyleProp<ViewStyle>;
};

const logo = require('../../../../../assets/images/brand-mark.png');

/** Tells a member that their price applies, and a visitor what a login would save. */
export function MemberPriceTag({
  hasMemberDiscountPrice = false,
  memberDiscountPrice = null,
  from = '',
  isActivity = false,
  hasCleanFee = false,
  showPerPersonPrice = false,
  size = 'medium',
  style,
}: MemberPriceTagProps) {
  const { t, formatMoney } = useLocale();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  if (!hasMemberDiscountPrice) return null;

  if (isLoggedIn) {
    return (
      <TagWrap style={style} testID="member-price-applied">
        <Logo source={logo} />
        <TagText>{t('member_discount_applied')}</TagText>
      </TagWrap>
    );
  }

  function getOffer() {
    if (!memberDiscountPrice) return t('member_discount_hide');
    const amount = { member_discount: formatMoney(memberDiscountPrice, null, true).number };
    if (showPerPersonPrice) return t('member_discount_show_cruise', amount);
    return hasCleanFee ? t('member_discount_show_(2)', amount) : t('member_discount_show', amount);
  }

  const isLarge = size === 'large';
  return (
    <LinkWrap
      style={style}
      accessibilityRole="link"
      testID="member-price-login"
      onPress={() => openLogin(from, isActivity)}
    >
      <Logo source={logo} $isLower={isLarge} />
      <LinkText $isLarge={isLarge}>{getOffer()}</LinkText>
    </LinkWrap>
  );
}

function openLogin(from: string, isActivity: boolean) {
  if (from) {
    ZuRivivere.logEvent(`${from}_click_member_discount_label`);
    const source = `${isActivity ? 'activity_' : ''}${from}_MEMBER_PRICING`.toUpperCase();
    trackEnteredLoginFrom((MEMBER_ENTER_LOGIN_FROM as Record<string, string>)[source]);
  }
  navigate(ROUTE_NAME_MAP.APP_STACK, {
    screen: ROUTE_NAME_MAP.LOGIN_STACK,
    params: { screen: ROUTE_NAME_MAP.LOGIN, params: { authHeader: true } },
  });
}
