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
// The cache forgets an answer five minutes after its last use. Jest, done with its tests, would wait for that.
const unref = (start) => (call, ms) => {
  const timer = start(call, ms);
  timer.unref?.();
  return timer;
};
require('@tanstack/react-query').timeoutManager.setTimeoutProvider({
  setTimeout: unref((call, ms) => setTimeout(call, ms)),
  clearTimeout: (timer) => clearTimeout(timer),
  setInterval: unref((call, ms) => setInterval(call, ms)),
  clearInterval: (timer) => clearInterval(timer),
});
