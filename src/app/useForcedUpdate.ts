import { useEffect, useEffectEvent, useState } from 'react';

import { envConfig, getVersion, isAndroid } from '@/core/config';
import { useLocale } from '@/core/locale';
import { versionCompare } from '@/core/utils';
import { useAppSelector } from '@/data/store';
import { deviceInfo } from '@/platform/deviceInfo';
import { openExternal } from '@/platform/openExternal';
import { showAlert } from '@/platform/showAlert';

const STORE_PAGE = isAndroid ? `${envConfig.PLAY_STORE_URL}?id=${deviceInfo.getBundleId()}` : envConfig.APP_STORE_URL;

const BACK_AFTER_MS = 300;

export function handleCheckMinSupportVersions(minimum: string | null, installed = getVersion()): boolean {
  return Boolean(minimum && installed) && versionCompare(minimum, installed) === 1;
}

/** While the installed version is too old, the guest can only leave for the store. */
export function useForcedUpdate() {
  const { t } = useLocale();
  const minimum = useAppSelector((state) => state.app.min_support_version);
  const isTooOld = handleCheckMinSupportVersions(minimum);
  const [timesAsked, setTimesAsked] = useState(0);

  const askAgain = () => setTimesAsked((times) => times + 1);
  const askForUpdate = useEffectEvent(() => {
    const update = {
      text: t('alert.button.update'),
      onPress: () => {
        openExternal(STORE_PAGE);
        setTimeout(askAgain, BACK_AFTER_MS);
      },
    };
    // On Android a later alert takes the place of this one.
    showAlert('Orvane', t('alert.wording.please_update'), [update], { cancelable: false, onDismiss: askAgain });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer asks anew.
  useEffect(() => {
    if (isTooOld) askForUpdate();
  }, [isTooOld, timesAsked]);
}
