import { use } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { isIOS } from '@/core/config';
import { useLocale } from '@/core/locale';
import type { FlightLeg } from '@/data/http';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { FlightSection } from '../page/FlightSection';
import { Footer, Notice, Screen } from './FlightInfo.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    FlightInfo: {
      /** The departure whose flights are shown. */
      tour?: { flightInfo?: FlightLeg[] };
      /** Opened from a page of the same modal, to which the header leads back. */
      isSecondModal?: boolean;
    };
  }
}

export function FlightInfo() {
  const { tour } = useRouteParams(ROUTE_NAME_MAP.FLIGHT_INFO);
  const { t } = useLocale();
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const flights = tour?.flightInfo;

  if (!Array.isArray(flights) || flights.length === 0) return null;
  return (
    <Screen testID="flight-info">
      <ScrollView showsVerticalScrollIndicator={false}>
        <FlightSection flightInfo={flights} />
      </ScrollView>
      <Footer $bottomSpace={bottomInset + (isIOS && deviceInfo.hasNotch ? 50 : 16)}>
        <Icon type="solid" name="exclamation-circle" size={16} color={colors.neutral[6]} />
        <Notice>{t('view_git_block_inblock_flight_tag_announcement')}</Notice>
      </Footer>
    </Screen>
  );
}
