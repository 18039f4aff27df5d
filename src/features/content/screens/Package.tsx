import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import { reportPagePath, usePushNotificationTracking, ZuRivivere } from '@/core/tracking';
import type { PromotionPageConfig } from '@/data/http';
import type { TrackingObject } from '@/data/links';
import { PACKAGE_TYPE } from '@/data/rules/groupAndCruise';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { useIsConnected } from '@/platform/reachability';
import { useStickyTabs } from '@/ui/useStickyTabs';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { FAQSection } from '../blocks/FAQSection';
import { Footer } from '../blocks/Footer';
import { openLink } from '../blocks/openLink';
import { usePromotionConfig } from '../blocks/promotionPages';
import { reportPromotion, trackPromotionPage } from '../blocks/promotionTracking';
import { usePromotionHeader } from '../blocks/usePromotionHeader';
import { CardListSection } from '../CardListSection';
import { InfoSection } from '../InfoSection';
import { PackageSearch, useWorkingCopies } from '../PackageSearch';
import { TabList } from '../TabList';
import { Page } from './Package.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Package: { type?: string; mainTab?: string; subTab?: string; trackingObject?: TrackingObject };
  }
}

type MainTab = NonNullable<PromotionPageConfig['mainTabs']>[number];

/** The landing page of one kind of package. */
export function Package() {
  usePushNotificationTracking();
  const { type, mainTab, subTab } = useRouteParams(ROUTE_NAME_MAP.PACKAGE);
  // A link may ask for another page while this one is open.
  return <PackagePage key={JSON.stringify([type, mainTab, subTab])} />;
}

function PackagePage() {
  const { t, locale } = useLocale();
  const { type = '', mainTab } = useRouteParams(ROUTE_NAME_MAP.PACKAGE);
  const { data: file, isPending } = usePromotionConfig('package', type);
  const isConnected = useIsConnected();
  const [pressedTab, setPressedTab] = useState<MainTab>();
  const [sharedSubTab, setSharedSubTab] = useState<string>();
  // Kept here, they outlast the error page.
  const copies = useWorkingCopies();
  const { scrollView, scrollInputs, measureAbove, showFromTop } = useStickyTabs();

  const mainTabs = file?.mainTabs ?? [];
  const subTabs = file?.subTabs ?? [];
  const selected = pressedTab ?? mainTabs.find(({ id }) => id === mainTab) ?? mainTabs[0];
  const gaEventKey = file?.gaEventKey ?? '';
  const title = file?.appHeaderTitle;

  usePromotionHeader(title, () => {
    const tabs = selected ? `?mainTab=${selected.id}` : '';
    return `${envConfig.WEB_DOMAIN}zh-tw/package/${type}${tabs}${sharedSubTab ? `&subTab=${sharedSubTab}` : ''}`;
  });

  const reportTab = ({ id }: MainTab) =>
    reportPromotion({ type, mainTab: id, subTab: subTabs.find(({ parentTabIds }) => parentTabIds?.includes(id))?.id });

  const reportOpening = useEffectEvent(() => {
    ZuRivivere.logEvent(`Package_${gaEventKey}`, { locale });
    const page = { eventName: 'Package_Page', path: `package/${type}`, title: 'Package page' };
    trackPromotionPage({ ...page, gaEventKey, locale });
    if (selected) reportTab(selected);
  });
  useEffect(() => {
    if (file) reportOpening();
  }, [file]);

  useEffect(() => {
    reportPagePath(`/package/${type}`);
  }, [type]);

  function pressTab(tab: MainTab) {
    ZuRivivere.logEvent(`Package_${gaEventKey}_ClickMainTab`, { group: { maintab_des: tab.name } });
    reportTab(tab);
    if (tab.url) {
      openLink(tab.url);
    } else {
      setPressedTab(tab);
      showFromTop();
    }
  }

  if (type !== '' && isPending) return <NativeLoading />;
  if (!isConnected || !title) {
    return (
      <NoResultPage
        image={require('../../../../assets/images/error.png')}
        title={t('error_msg.title.unknown_error')}
        subtitle={t('error_msg.desc.return_to_the_correct_page')}
        back
      />
    );
  }

  const hasSearch = type === PACKAGE_TYPE.CRUISE || type === PACKAGE_TYPE.GROUP;
  return (
    <Page testID="package-page">
      <ScrollView ref={scrollView} stickyHeaderIndices={[1]} {...scrollInputs}>
        <View onLayout={measureAbove}>
          <InfoSection
            banners={file?.bannerCarousel}
            title={file?.heading?.title}
            description={file?.heading?.description}
            isJoined={hasSearch}
            onBannerPress={(link) => {
              ZuRivivere.logEvent(`Package_${gaEventKey}_ClickBanner`);
              openLink(link);
            }}
          />
        </View>
        <View>
          {!!hasSearch && <PackageSearch copies={copies} />}
          <TabList testID="package-main-tabs" isBand list={mainTabs} activeId={selected?.id} onChange={pressTab} />
        </View>
        <CardListSection
          // Each main tab chooses its sub tab anew.
          key={selected?.id}
          subTabs={subTabs}
          cards={file?.cards ?? []}
          selectedMainTab={selected}
          gaEventKey={gaEventKey}
          onSubTabChange={({ id }) => setSharedSubTab(id)}
        />
        <FAQSection faq={file?.faq} gaEventKey={gaEventKey} />
      </ScrollView>
      <Footer />
    </Page>
  );
}
