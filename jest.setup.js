jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));
// The settings of the development build, which Expo puts into the manifest elsewhere.
jest.mock('@/platform/manifest', () => ({
  manifestExtra: {
    environment: 'development',
    envConfig: require('./config/readSettings').readSettings('development'),
  },
  isProductionBuild: false,
}));
