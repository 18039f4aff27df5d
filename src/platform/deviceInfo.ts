import * as Application from 'expo-application';
import * as Cellular from 'expo-cellular';
import * as Device from 'expo-device';
import * as Network from 'expo-network';
import { getAdvertisingIdAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

import { getPhoneShape } from './phoneShape';

const phoneShape = getPhoneShape(Device.modelId);

export const deviceInfo = {
  os: (Platform.OS === 'ios' ? 'ios' : 'android') as 'android' | 'ios',
  isTablet: Device.deviceType === Device.DeviceType.TABLET,
  isEmulator: !Device.isDevice,
  /** Phones with a notch or an island have a home indicator at the bottom too. */
  hasNotch: phoneShape !== 'plain',
  hasDynamicIsland: phoneShape === 'dynamicIsland',

  getVersion: () => Application.nativeApplicationVersion ?? '',
  getBuildNumber: () => Application.nativeBuildVersion ?? '',
  getBundleId: () => Application.applicationId ?? '',
  getApplicationName: () => Application.applicationName ?? '',
  getDeviceId: () => Device.modelId ?? Device.designName ?? '',
  getBrand: () => Device.brand ?? '',
  getModel: () => Device.modelName ?? '',
  getSystemName: () => Device.osName ?? '',
  getSystemVersion: () => Device.osVersion ?? '',

  /** These ask the system, and give an empty text when it has no answer. */
  getUniqueId: async () =>
    Platform.OS === 'ios'
      ? ((await Application.getIosIdForVendorAsync().catch(() => null)) ?? '')
      : Application.getAndroidId(),
  getCarrier: async () => (await Cellular.getCarrierNameAsync().catch(() => null)) ?? '',
  getIpAddress: () => Network.getIpAddressAsync().catch(() => ''),
  getAdvertisingId: async () => (await getAdvertisingIdAsync().catch(() => null)) ?? '',
};
