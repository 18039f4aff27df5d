import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { openInAppBrowser } from '@/core/config';
import { useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, ZuRivivere } from '@/core/tracking';
import {
  CONTACT_TYPE,
  CONTACT_TYPE_TO_I18N_KEY,
  getContactTelData,
  getLineLink,
  getListContactTrackingParams,
  getViewContactTrackingParams,
  HUMAN_TOUCH_PAGE_TYPE,
  HUMAN_TOUCH_TRACKING_EVENT,
} from '@/data/rules/customerService';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { openExternal } from '@/platform/openExternal';
import {
  Action,
  ActionLabel,
  Actions,
  Backdrop,
  CrossIcon,
  LineIcon,
  MainButton,
  PhoneIcon,
} from './HumanTouch.styles';

type Step = 'line' | 'phone' | 'close';

const EVENT_ENDING = { line: '_LINE', phone: '_TEL', close: '_CLOSE' } as const;

/** The ways to customer service, over the page that the guest asks about. */
export function HumanTouch() {
  const { t } = useLocale();
  const screen = useScreen();
  const { bottom } = useSafeAreaInsets();
  const {
    pageType = HUMAN_TOUCH_PAGE_TYPE.VIEW,
    isShiftInView = false,
    hostId,
    bnbTypeId,
    bnbTypeName,
    activityId,
    countryId,
    cruiseSubProductLine,
  } = useRouteParams(ROUTE_NAME_MAP.HUMAN_TOUCH);
  const gitName = useGroupCriteriaStore(({ criteria }) => criteria.gitName);

  function report(step: Step) {
    const isList = pageType === HUMAN_TOUCH_PAGE_TYPE.LIST;
    ZuRivivere.logEvent(
      HUMAN_TOUCH_TRACKING_EVENT[`${pageType}_CLICK_HUMAN_TOUCH${EVENT_ENDING[step]}`],
      isList ? { git_poi: gitName } : { bnb_type: bnbTypeName, bnb_id: bnbTypeId },
    );
    ZuRivivere.logEvent(
      GA_STANDARD_EVENT.CONTACT_CUSTOMER_SERVICE,
      isList
        ? getListContactTrackingParams({ contactType: step, bnbTypeId, gitPoi: gitName })
        : getViewContactTrackingParams({ contactType: step, bnbTypeId, activityId }),
    );
  }

  const [openChat] = useDeed(async () => {
    report('line');
    // An iPhone would close the browser together with the menu that it was opened from.
    await openInAppBrowser(getLineLink({ bnbType: bnbTypeId, hostId, countryId, cruiseSubProductLine }));
    screen.close();
  });

  const [call] = useDeed(() => {
    report('phone');
    openExternal(`tel:${getContactTelData({ bnbTypeId, hostId, activityId })}`);
    screen.close();
  });

  const [close] = useDeed(() => {
    report('close');
    screen.close();
  });

  return (
    <>
      <Backdrop testID="human-touch-backdrop" onPress={screen.close} />
      <Actions $bottom={bottom + 8 + (isShiftInView ? 70 : 0)} pointerEvents="box-none">
        <Action testID="human-touch-line" role="button" onPress={openChat}>
          <ActionLabel>{t(CONTACT_TYPE_TO_I18N_KEY[CONTACT_TYPE.LINE])}</ActionLabel>
          <LineIcon />
        </Action>
        <Action testID="human-touch-tel" role="button" onPress={call}>
          <ActionLabel>{t(CONTACT_TYPE_TO_I18N_KEY[CONTACT_TYPE.TEL])}</ActionLabel>
          <PhoneIcon />
        </Action>
        <MainButton
          testID="human-touch-close"
          role="button"
          aria-label={t('alert.button.login_failed_close')}
          onPress={close}
        >
          <CrossIcon />
        </MainButton>
      </Actions>
    </>
  );
}
