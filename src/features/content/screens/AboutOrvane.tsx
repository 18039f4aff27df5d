import { ScrollView } from 'react-native';

import { envConfig } from '@/core/config';
import { LOCALE_EN_US, LOCALE_JA_JP, LOCALE_KO_KR, OvLocale, useLocale } from '@/core/locale';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { ListItem } from '@/ui/widgets/ListItem';
import { Divider, Wrapper } from '@/ui/widgets/menu.styles';
import { Banner, Picture, Section } from './AboutOrvane.styles';

const ENGLISH_PAGE = 'event/en-about-us.html';

// Nobody has written the Japanese page yet.
const ABOUT_US_PAGES: Record<string, string> = {
  [LOCALE_EN_US]: ENGLISH_PAGE,
  [LOCALE_JA_JP]: ENGLISH_PAGE,
  [LOCALE_KO_KR]: 'event/kr-about-us.html',
};

export function AboutOrvane() {
  const { t } = useLocale();

  function openAboutUs() {
    const page = ABOUT_US_PAGES[OvLocale.getLocale()] ?? 'explore/mkt_about_us';
    navigate(ROUTE_NAME_MAP.STATIC, { title: t('menu.options.about_us'), source: envConfig.WEB_SITE_ROOT + page });
  }

  return (
    <Wrapper>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Banner>
          <Picture source={require('../../../../assets/images/logo-white.png')} />
        </Banner>
        <Section>
          <ListItem testID="about-us" label={t('menu.options.about_us')} onPress={openAboutUs} />
          <Divider />
          <ListItem
            testID="about-terms"
            label={t('menu.options.term_condition')}
            onPress={() => navigate(ROUTE_NAME_MAP.TERMS)}
          />
          <Divider />
          <ListItem
            testID="about-privacy"
            label={t('menu.options.privacy')}
            onPress={() => navigate(ROUTE_NAME_MAP.PRIVACY_POLICY)}
          />
        </Section>
      </ScrollView>
    </Wrapper>
  );
}
