import Constants from 'expo-constants';

const manifest = Constants.expoConfig;

// The browser build stands in for the Android phone.
export const deviceInfo: typeof import('./deviceInfo').deviceInfo = {
  os: 'android',
  isTablet: false,
  isEmulator: true,
  hasNotch: false,
  hasDynamicIsland: false,

  getVersion: () => manifest?.version ?? '',
  getBuildNumber: () => String(manifest?.android?.versionCode ?? 1),
  getBundleId: () => manifest?.android?.package ?? '',
  getApplicationName: () => manifest?.name ?? '',
  getDeviceId: () => '',
  getBrand: () => '',
  getModel: () => '',
  getSystemName: () => 'Android',
  getSystemVersion: () => '',

  getUniqueId: async () => '',
  getCarrier: async () => '',
  getIpAddress: async () => '',
  getAdvertisingId: async () => '',
};
