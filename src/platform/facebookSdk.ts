import { manifestExtra } from './manifest';
import { phoneSdk } from './phoneSdk';

/** The Facebook SDK, started. One without its settings would end the app at the first call, so it isn't called at all. */
export const loadFacebookSdk = phoneSdk('The Facebook SDK', () => {
  if (!manifestExtra.hasFacebook) throw new Error('no app id');
  const sdk = require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next');
  sdk.Settings.initializeSDK();
  return sdk;
});
