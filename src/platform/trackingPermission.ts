import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState, Platform } from 'react-native';

function waitUntilActive(): Promise<void> {
  if (AppState.currentState === 'active') return Promise.resolve();
  return new Promise((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
}

/** "granted", "denied", "undetermined"; "unavailable" where the system knows no such permission. */
export async function requestTrackingPermission(): Promise<string> {
  if (Platform.OS !== 'ios') return 'unavailable';
  // An app that is still starting would get an answer without the traveller having been asked.
  await waitUntilActive();
  return (await requestTrackingPermissionsAsync()).status;
}

/** The same without asking the traveller. */
export async function getTrackingStatus(): Promise<string> {
  if (Platform.OS !== 'ios') return 'unavailable';
  return (await getTrackingPermissionsAsync()).status;
}
