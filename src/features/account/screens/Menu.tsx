import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';

import { envConfig, getBuildNumber, getVersion, openInAppBrowser } from '@/core/config';
import { LOCALE_EN_US, useLocale } from '@/core/locale';
import {
  MEMBER_ENTER_LOGIN_FROM,
  MEMBER_ENTER_REGISTER_FROM,
  trackEnteredLoginFrom,
  trackEnteredRegisterFrom,
  ZuRivivere,
} from '@/core/tracking';
import { isCurrentMemberToken } from '@/data/memberToken';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { loginWithToken, logout } from '@/data/store/user';
import { navigate, ROUTE_NAME_MAP, useIsFocused } from '@/navigation';
import { facebookLogin } from '@/platform/facebookLogin';
import { showAlert } from '@/platform/showAlert';
import { colors } from '@/ui/tokens';
import { useStatusBarHeight } from '@/ui/useStatusBarHeight';
import { Avatar } from '@/ui/widgets/Avatar';
import { Button } from '@/ui/widgets/Button';
import { ListItem } from '@/ui/widgets/ListItem';
import { Divider, Section, Wrapper } from '@/ui/widgets/menu.styles';
import { Notify } from '@/ui/widgets/Notify';
import { useOrderCount } from '../blocks/useOrderCount';
import { TabItem } from '../TabItem';
import {
  AuthButtons,
  Greeting,
  GreetingTexts,
  Hello,
  LogoutButton,
  LogoutText,
  Shortcuts,
  Version,
  Welcome,
} from './Menu.styles';

const isProduction = envConfig.ENV === 'production';

/** The first screen of the More tab. */
export function Menu() {
  const { t, locale } = useLocale();
  const dispatch = useAppDispatch();
  const statusBarHeight = useStatusBarHeight();
  const { isLoggedIn, token, loginType, member } = useAppSelector((state) => state.user);
  const isFocused = useIsFocused();
  const list = useRef<ScrollViewInstance>(null);
  const counts = useOrderCount({
    token,
    // Forgotten counts must not be asked for again behind another screen.
    moreOptions: { enabled: isLoggedIn && isFocused },
  });

  const refresh = useEffectEvent(() => {
    if (token) dispatch(loginWithToken({ token, loginType }));
    counts.refetch();
  });
  const forgetCounts = useEffectEvent(() => counts.remove());
  useEffect(() => {
    if (!isFocused) return;
    if (isLoggedIn) refresh();
    return () => forgetCounts();
  }, [isFocused, isLoggedIn]);

  function openLogin() {
    navigate(ROUTE_NAME_MAP.APP_STACK, { screen: ROUTE_NAME_MAP.LOGIN_STACK, params: { authHeader: true } });
    ZuRivivere.logEvent('login', { group: 'more' });
    trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.MEMBER_PAGE);
  }

  function openRegister() {
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.LOGIN_STACK,
      params: { screen: ROUTE_NAME_MAP.REGISTER, params: { authHeader: true } },
    });
    trackEnteredRegisterFrom(MEMBER_ENTER_REGISTER_FROM.MEMBER_PAGE);
  }

  function openOrders(event: string, initialStatus?: string) {
    navigate(ROUTE_NAME_MAP.ORDER_STACK, {
      screen: ROUTE_NAME_MAP.ORDER_LIST,
      params: initialStatus ? { initialStatus } : undefined,
    });
    ZuRivivere.logEvent(event);
  }

  function openReviews(event: string, initialStatus: string) {
    navigate(ROUTE_NAME_MAP.REVIEW_STACK, { screen: ROUTE_NAME_MAP.REVIEW_LIST, params: { initialStatus } });
    ZuRivivere.logEvent(event);
  }

  function openPage(url: string, group: string) {
    openInAppBrowser(url);
    ZuRivivere.logEvent('main_about_us', { group });
  }

  function endLogin() {
    facebookLogin.logOut();
    dispatch(logout({ token })).then(() => {
      // Without an answer the login goes on, and whoever hands the phone back has to know.
      if (isCurrentMemberToken(token)) Notify.show({ title: t('alert.wording.unexpected_error') });
    });
    list.current?.scrollTo({ y: 0 });
    ZuRivivere.logEvent('log_out', { group: 'more' });
  }

  const askToLogOut = () =>
    showAlert(
      t('alert.title.logout'),
      t('alert.wording.sure_about_logging_out'),
      [
        { text: t('alert.button.cancel'), style: 'cancel' },
        { text: t('alert.button.logout'), onPress: endLogin },
      ],
      { cancelable: true },
    );

  const { firstName = '', avatar } = member ?? {};
  return (
    <Wrapper style={{ paddingTop: statusBarHeight, backgroundColor: '#1EA1D6' }}>
      <ScrollView ref={list} showsVerticalScrollIndicator={false} style={{ backgroundColor: colors.neutral[2] }}>
        <Greeting>
          <Avatar size="lg" isDefault={!isLoggedIn || (!firstName && !avatar)} name={firstName} avatarUri={avatar} />
          <GreetingTexts>
            <Hello testID="menu-greeting">{`${t('menu.wording.hi')} ${firstName}`}</Hello>
            <Welcome>{t(isLoggedIn ? 'menu.wording.welcome_back' : 'menu.button.sign_in_greeting')}</Welcome>
          </GreetingTexts>
        </Greeting>

        {isLoggedIn ? (
          <Shortcuts>
            <TabItem
              testID="menu-orders"
              icon="file-list"
              label={t('menu.order_title.order')}
              onPress={() => openOrders('main_order')}
            />
            <TabItem
              testID="menu-upcoming"
              icon="check-in"
              count={counts.data?.success?.count}
              label={t('member.navigator.title.book_success')}
              onPress={() => openOrders('main_upcoming', 'success')}
            />
            <TabItem
              testID="menu-wait-review"
              icon="star"
              count={counts.data?.unreviewed?.count}
              label={t('member.navigator.title.review_waiting')}
              onPress={() => openReviews('main_wait_review', 'unreviewed')}
            />
          </Shortcuts>
        ) : (
          <AuthButtons>
            <Button testID="menu-login" type="outline" size="large" isFluid onPress={openLogin}>
              {t('menu.member.log_in')}
            </Button>
            <Button testID="menu-register" size="large" isFluid onPress={openRegister}>
              {t('menu.member.register')}
            </Button>
          </AuthButtons>
        )}

        <Section>
          <ListItem
            testID="menu-personal-setting"
            icon="settings"
            label={t('menu.personal_setting')}
            onPress={() => {
              navigate(ROUTE_NAME_MAP.SETTING_STACK);
              ZuRivivere.logEvent('main_member_personal_setting', { group: 'more' });
            }}
          />
          {!!isLoggedIn && (
            <>
              <Divider />
              <ListItem
                testID="menu-review"
                icon="star"
                label={t('menu.review_title.review')}
                onPress={() => openReviews('main_review', 'reviewed')}
              />
              <Divider />
              <ListItem
                testID="menu-favorite"
                icon="heart"
                label={t('menu.favorite_title.favorite')}
                onPress={() => {
                  navigate(ROUTE_NAME_MAP.FAVORITE_STACK, { screen: ROUTE_NAME_MAP.FAVORITE_LIST });
                  ZuRivivere.logEvent('main_member_wishlist', { group: 'more' });
                }}
              />
            </>
          )}
        </Section>

        <Section>
          <ListItem
            testID="menu-faq"
            icon="question"
            label={t('menu.options.qa')}
            onPress={() =>
              openPage(`${envConfig.HELP_CENTER_URL}hc/${locale === LOCALE_EN_US ? 'en-001' : locale}`, 'faq')
            }
          />
          <Divider />
          <ListItem
            testID="menu-contact"
            icon="conversation"
            label={t('menu.options.contact_us')}
            onPress={() => openPage(`${envConfig.WEB_DOMAIN}${locale}/contact-us/`, 'contact_us')}
          />
          <Divider />
          <ListItem
            testID="menu-feedback"
            icon="file-edit"
            label={t('menu.options.feedback')}
            onPress={() => openPage(envConfig.FEEDBACK_URL, 'feedback')}
          />
          <Divider />
          <ListItem
            testID="menu-rating"
            icon="thumbs-up"
            label={t('menu.options.apprating')}
            onPress={() => {
              navigate(ROUTE_NAME_MAP.RATING);
              ZuRivivere.logEvent('main_rate_us', { group: 'more' });
            }}
          />
          <Divider />
          <ListItem
            testID="menu-about"
            icon="info"
            label={t('menu.options.more')}
            onPress={() => {
              navigate(ROUTE_NAME_MAP.ABOUT_STACK);
              ZuRivivere.logEvent('main_about_us', { group: 'know_us' });
            }}
          />
          {!isProduction && (
            <>
              <Divider />
              <ListItem
                testID="menu-development"
                icon="desktop"
                label="DEVELOPMENT"
                onPress={() => navigate(ROUTE_NAME_MAP.TEST, { isLoggedIn })}
              />
            </>
          )}
        </Section>

        {!!isLoggedIn && (
          <Section>
            <LogoutButton
              testID="menu-logout"
              role="button"
              onPress={askToLogOut}
              style={({ pressed }) => pressed && { backgroundColor: colors.primary[0] }}
            >
              <LogoutText>{t('menu.button.sign_out')}</LogoutText>
            </LogoutButton>
          </Section>
        )}
        <Version testID="menu-version">
          {`${t('menu.options.app_versions')} ${getVersion()}${isProduction ? '' : ` (${getBuildNumber()}) ${envConfig.ENV}`}`}
        </Version>
      </ScrollView>
    </Wrapper>
  );
}
