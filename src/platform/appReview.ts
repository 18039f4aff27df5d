import * as StoreReview from 'expo-store-review';
import { Linking, Platform } from 'react-native';

import { manifestExtra } from './manifest';

export interface StorePage {
  appStoreId: string;
  androidPackage: string;
  /** Where to go on a device without either store. */
  fallbackUrl: string;
}

const openAny = async (...urls: string[]) => {
  for (const url of urls) {
    try {
      await Linking.openURL(url);
      return;
    } catch {}
  }
};

/** The app's page in the store, where it can be rated or updated. Never fails. */
export function openStorePage({ appStoreId, androidPackage, fallbackUrl }: StorePage): Promise<void> {
  return Platform.OS === 'ios'
    ? openAny(`itms-apps://apps.apple.com/app/id${appStoreId}?action=write-review`, fallbackUrl)
    : openAny(
        `market://details?id=${androidPackage}`,
        `${manifestExtra.envConfig?.PLAY_STORE_URL}?id=${androidPackage}`,
        fallbackUrl,
      );
}

/** The rating sheet inside the app. False where the system has none. */
export async function showReviewSheet(): Promise<boolean> {
  try {
    if (!(await StoreReview.isAvailableAsync())) return false;
    await StoreReview.requestReview();
    return true;
  } catch {
    return false;
  }
}
