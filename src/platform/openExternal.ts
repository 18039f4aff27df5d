import { Linking, Platform } from 'react-native';

/** Whether some app on this device takes the address. */
export function canOpenExternal(url: string): Promise<boolean> {
  return Linking.canOpenURL(url).catch(() => false);
}

/** Hands an address to the system: a browser, the dialler, mail, maps. Answers whether it was taken. */
export async function openExternal(url: string): Promise<boolean> {
  try {
    const link = Platform.OS === 'android' && readIntentLink(url);
    if (link) return (await openExternal(link.app)) || (await openExternal(link.page));
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}

/**
 * Pages lead to Android's apps by links that the toolkit can't read:
 * intent://sign?id=1#Intent;scheme=bank-app;S.browser_fallback_url=https%3A%2F%2Fbank.test;end
 * Such a link names the app's address, and often a page for phones without the app.
 */
function readIntentLink(url: string): { app: string; page: string } | undefined {
  const [, address, inputs] = url.match(/^intent:(.*)#Intent(;.*)$/) ?? [];
  if (!inputs) return undefined;
  const read = (name: string) => decodeURIComponent(inputs.split(`;${name}=`)[1]?.split(';')[0] ?? '');
  const page = read('S.browser_fallback_url');
  return { app: `${read('scheme')}:${address}`, page: /^https?:/i.test(page) ? page : '' };
}

/** The system's settings page of this app. */
export async function openAppSettings(): Promise<void> {
  await Linking.openSettings().catch(() => undefined);
}
