// The native halves of the libraries. Only libraries stand here, so that the phone files of src/platform run.

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
// All of the library stays real but for this one function.
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}));

jest.mock('expo-application', () => ({
  nativeApplicationVersion: '1.0.0',
  nativeBuildVersion: '1',
  applicationId: 'test.orvane.app',
  applicationName: 'Orvane',
  getIosIdForVendorAsync: async () => 'vendor-id',
  getAndroidId: () => 'android-id',
}));
jest.mock('expo-crypto', () => ({ randomUUID: require('node:crypto').randomUUID }));
// Plain values, so a walk can assign deviceType before the start, as the one for tablets does.
jest.mock('expo-device', () => ({
  DeviceType: { PHONE: 1, TABLET: 2 },
  deviceType: 1,
  isDevice: true,
  modelId: require('react-native').Platform.OS === 'ios' ? 'iPhone16,2' : null,
}));
jest.mock('expo-font', () => ({ loadAsync: async () => undefined }));
// A mock function, because setLanguage replaces what it returns.
jest.mock('expo-localization', () => ({
  getLocales: jest.fn(() => [{ languageTag: 'en-US' }]),
  getCalendars: () => [{ timeZone: 'Asia/Taipei' }],
}));
// The map belongs to this copy of the module, so stored items last as long as it does. A key that
// was never set gives null, not undefined.
jest.mock('expo-secure-store', () => {
  const items = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => items.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void items.set(key, text),
    deleteItemAsync: async (key: string) => void items.delete(key),
  };
});

jest.mock('lottie-react-native', () => 'LottieView');
// On Android, chooseDate takes the value and the callback from the recorded call of open. On an
// iPhone it finds the drawn element by its name.
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open: jest.fn() },
}));
// Required inside the factory, since Jest lifts jest.mock above the imports.
jest.mock('react-native-maps', () => require('./nativeViews').maps);
jest.mock('react-native-webview', () => ({ WebView: require('./nativeViews').WebView }));

jest.mock('@sentry/react-native', () => ({ captureException() {}, captureMessage() {}, setUser() {} }));
// Each subscription hands back a function that ends it, and its listener is never called.
jest.mock('react-native-appsflyer', () => {
  const subscribe = () => () => {};
  const done = async () => 'Success';
  return {
    __esModule: true,
    default: {
      initSdk: done,
      logEvent: done,
      onInstallConversionData: subscribe,
      onAppOpenAttribution: subscribe,
      onDeepLink: subscribe,
    },
  };
});

// A build without the vendors' settings may not load these. The bundler ends the app then, whatever `try` stands around.
for (const name of Object.keys(require('../../package.json').dependencies)) {
  if (!/^@react-native-firebase\/|fbsdk/.test(name)) continue;
  // doMock is not lifted, so it can use the loop's name. The console error comes first because a
  // `try` around the require would swallow the throw, while an error in the console still fails
  // the walk.
  jest.doMock(name, () => {
    console.error(`${name} is loaded in a build that lacks its settings, which ends the app.`);
    throw new Error('Its native module is not registered');
  });
}
