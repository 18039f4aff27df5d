import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import type { GroupListItem } from '@/data/http';
import { navigate, ROUTE_NAME_MAP, useRouteParams, useScreen } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { AvailableDatesModal } from '../dates/AvailableDatesModal';
import { Container, closeButton, Footer, footerButton } from './GroupDateList.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    GroupDateList: {
      /** The departures that the list's card knows. */
      availableDates?: GroupListItem['availableDates'];
      groupId: number;
      /** The days between which the guest searches, "YYYY/MM/DD". */
      departureFrom?: string;
      departureTo?: string;
    };
  }
}

/** All departures of a group tour within the searched days. */
export function GroupDateList() {
  const { t } = useLocale();
  const screen = useScreen();
  const { bottom } = useSafeAreaInsets();
  const { availableDates = [], groupId, departureFrom = '', departureTo = '' } = useRouteParams('GroupDateList');
  if (availableDates.length === 0) return null;

  return (
    <Container testID="group-date-list">
      <AvailableDatesModal groupId={groupId} departureFrom={departureFrom} departureTo={departureTo} />
      <Footer $bottomInset={bottom}>
        <Button
          type="outline"
          level="secondary"
          testID="group-dates-close-btn"
          style={closeButton}
          onPress={screen.close}
        >
          {t('git_list_check_tour_popup_btn_close')}
        </Button>
        <Button
          testID="group-dates-view-btn"
          style={footerButton}
          onPress={() => navigate(ROUTE_NAME_MAP.GROUP_VIEW, { isGroup: true, activityId: groupId })}
        >
          {t('git_list_check_tour_popup_btn_click_to_view')}
        </Button>
      </Footer>
    </Container>
  );
}
