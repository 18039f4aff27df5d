import { firebaseSdk } from './firebaseSdk';

const loadApp = firebaseSdk(
  'Firebase',
  () => require('@react-native-firebase/app') as typeof import('@react-native-firebase/app'),
);

/** Whether Firebase Test Lab's robot drives the app. */
export function isRunningInTestLab(): boolean {
  try {
    return loadApp().getUtils().isRunningInTestLab;
  } catch {
    return false;
  }
}
