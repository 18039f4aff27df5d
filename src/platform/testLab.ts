/** Whether Firebase Test Lab's robot drives the app. */
export function isRunningInTestLab(): boolean {
  try {
    const { getUtils } = require('@react-native-firebase/app') as typeof import('@react-native-firebase/app');
    return getUtils().isRunningInTestLab;
  } catch {
    return false;
  }
}
