import { ScrollView } from 'react-native';

import { useLocale } from '@/core/locale';
import { useAppSelector } from '@/data/store';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { openAppSettings } from '@/platform/openExternal';
import { ListItem } from '@/ui/widgets/ListItem';
import { Divider, Label, Section, Wrapper } from '@/ui/widgets/menu.styles';

export function PersonalSetting() {
  const { t, currency, getLocaleName } = useLocale();
  const isLoggedIn = useAppSelector((state) => state.user.isLoggedIn);

  return (
    <Wrapper>
      <ScrollView>
        <Label>{t('menu.personal_setting_device')}</Label>
        <Section>
          <ListItem
            testID="menu-language"
            label={t('menu.options.language')}
            subLabel={getLocaleName()}
            onPress={() => navigate(ROUTE_NAME_MAP.LANGUAGE)}
          />
          <Divider />
          <ListItem
            testID="menu-currency"
            label={t('menu.options.currency')}
            subLabel={currency}
            onPress={() => navigate(ROUTE_NAME_MAP.CURRENCY)}
          />
          <Divider />
          <ListItem testID="menu-push" label={t('navigator.app_push')} onPress={openAppSettings} />
        </Section>

        {!!isLoggedIn && (
          <>
            <Label>{t('menu.personal_setting_account')}</Label>
            <Section>
              <ListItem
                testID="menu-profile"
                label={t('menu.options.member_info')}
                onPress={() => navigate(ROUTE_NAME_MAP.USER_INFO)}
              />
              <Divider />
              <ListItem
                testID="menu-travellers"
                label={t('member_page_traveler_info_page_title')}
                subLabel={t('member_page_traveler_info_page_subtitle')}
                onPress={() => navigate(ROUTE_NAME_MAP.PASSENGER)}
              />
              <Divider />
              <ListItem
                testID="menu-marketing"
                label={t('navigator.marketing_notification')}
                onPress={() => navigate(ROUTE_NAME_MAP.MESSAGE_MANAGEMENT)}
              />
              <Divider />
              <ListItem
                testID="menu-delete-account"
                label={t('more.deleted_account')}
                onPress={() => navigate(ROUTE_NAME_MAP.DELETE_ACCOUNT_RULE)}
              />
            </Section>
          </>
        )}
      </ScrollView>
    </Wrapper>
  );
}
