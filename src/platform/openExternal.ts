import { Linking } from 'react-native';

/** Whether some app on this device takes the address. */
export function canOpenExternal(url: string): Promise<boolean> {
  return Linking.canOpenURL(url).catch(() => false);
}

/** Hands an address to the system: a browser, the dialler, mail, maps. Answers whether it was taken. */
export async function openExternal(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}

/** The system's settings page of this app. */
export async function openAppSettings(): Promise<void> {
  await Linking.openSettings().catch(() => undefined);
}
