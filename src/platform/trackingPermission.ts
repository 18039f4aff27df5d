import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

/** "granted", "denied", "undetermined"; "unavailable" where the system knows no such permission. */
export async function requestTrackingPermission(): Promise<string> {
  if (Platform.OS !== 'ios') return 'unavailable';
  return (await requestTrackingPermissionsAsync()).status;
}

/** The same without asking the traveller. */
export async function getTrackingStatus(): Promise<string> {
  if (Platform.OS !== 'ios') return 'unavailable';
  return (await getTrackingPermissionsAsync()).status;
}
