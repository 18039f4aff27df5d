import { envConfig } from '@/core/config';
import { OvLocale } from '@/core/locale';
import { doNothing } from '@/core/utils';
import { openStorePage } from '@/platform/appReview';
import { deviceInfo } from '@/platform/deviceInfo';
import { showAlert } from '@/platform/showAlert';
import { ZuRivivere } from './ZuRivivere';

/** Asks the traveller to rate the app. `showOn` names the place for analytics. */
export function requestAppReview(showOn?: string, onRate: () => void = doNothing, onCancel: () => void = doNothing) {
  const logEvent = (name: string) => {
    if (showOn) ZuRivivere.logEvent(name, { show_on: showOn });
  };

  logEvent('AppReview_Show');
  showAlert(
    OvLocale.t('global.apprating.title'),
    OvLocale.t('global.apprating.subtitle'),
    [
      {
        text: OvLocale.t('global.apprating.button_text_No'),
        style: 'cancel',
        onPress: () => {
          logEvent('AppReview_Clicked_Cancel_Button');
          onCancel();
        },
      },
      {
        text: OvLocale.t('global.apprating.button_text_Yes'),
        onPress: () => {
          logEvent('AppReview_Clicked_Rate_Button');
          openStorePage({
            appStoreId: envConfig.APP_STORE_ID,
            androidPackage: deviceInfo.getBundleId(),
            fallbackUrl: envConfig.WEB_DOMAIN,
          });
          onRate();
        },
      },
    ],
    { cancelable: true },
  );
}
