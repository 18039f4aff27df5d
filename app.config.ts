import type { ExpoConfig } from 'expo/config';

import {
  giveMemory,
  giveNotificationsASign,
  keepNewIntents,
  keepOwnSettings,
  letAppsFlyerBuild,
  noticeDeadConnections,
  startFirebase,
  stayLight,
} from './config/nativeProjects.ts';

const environment = process.env.APP_ENV ?? 'development';
const envConfig = require('./config/readSettings.js').readSettings(environment);
const siteHost = new URL(envConfig.WEB_DOMAIN).host;
const sitePaths: string[] = require('./config/sitePaths.js').SITE_PATHS;

// A vendor's build plugin stops the build without that vendor's file or id, so each joins only when its own is given.
const googleAndroid = process.env.GOOGLE_SERVICES_JSON;
const googleIos = process.env.GOOGLE_SERVICES_PLIST;
const hasFirebase = Boolean(googleAndroid && googleIos);
const googleMapsKey = process.env.GOOGLE_MAPS_KEY;
const facebookAppId = process.env.FACEBOOK_APP_ID;

/** The reasons that an iPhone gives its owner when it asks for something, in the phone's language. */
const reasons = {
  en: {
    NSUserTrackingUsageDescription: 'This tells us which advertisements bring guests to Orvane and lead to bookings.',
    // A page's form may ask for a photo or a film, and without a reason the system ends the app.
    NSCameraUsageDescription: 'This lets you add photos and videos to your reviews.',
    NSMicrophoneUsageDescription: 'This gives the videos that you add to your reviews their sound.',
    // Holding a finger on a page's picture offers to save it.
    NSPhotoLibraryAddUsageDescription: 'This lets you save pictures from pages that you open in the app.',
    // The app asks for neither, but packages in it could, and the store refuses it without a reason.
    NSPhotoLibraryUsageDescription: 'This lets you add photos and videos to your reviews.',
    NSLocationWhenInUseUsageDescription: 'This lets pages that you open in the app show what is near you.',
  },
  'zh-Hant': {
    NSUserTrackingUsageDescription: '這能讓我們知道哪些廣告為 Orvane 帶來旅客與預訂。',
    NSCameraUsageDescription: '這能讓您在評價中加入照片與影片。',
    NSMicrophoneUsageDescription: '這能錄下您評價影片的聲音。',
    NSPhotoLibraryAddUsageDescription: '這能讓您儲存在 App 中開啟的網頁圖片。',
    NSPhotoLibraryUsageDescription: '這能讓您在評價中加入照片與影片。',
    NSLocationWhenInUseUsageDescription: '這能讓您在 App 中開啟的網頁顯示您附近的資訊。',
  },
  ja: {
    NSUserTrackingUsageDescription: 'どの広告が Orvane のご利用やご予約につながったかを知るために使用します。',
    NSCameraUsageDescription: '口コミに写真や動画を追加するために使用します。',
    NSMicrophoneUsageDescription: '口コミに追加する動画の音声を録音するために使用します。',
    NSPhotoLibraryAddUsageDescription: 'アプリ内で開いたページの画像を保存するために使用します。',
    NSPhotoLibraryUsageDescription: '口コミに写真や動画を追加するために使用します。',
    NSLocationWhenInUseUsageDescription: 'アプリ内で開いたページに、お近くの情報を表示するために使用します。',
  },
  ko: {
    NSUserTrackingUsageDescription: '어떤 광고가 Orvane 방문과 예약으로 이어지는지 알기 위해 사용합니다.',
    NSCameraUsageDescription: '후기에 사진과 동영상을 추가하기 위해 사용합니다.',
    NSMicrophoneUsageDescription: '후기에 추가하는 동영상의 소리를 녹음하기 위해 사용합니다.',
    NSPhotoLibraryAddUsageDescription: '앱에서 연 페이지의 이미지를 저장하기 위해 사용합니다.',
    NSPhotoLibraryUsageDescription: '후기에 사진과 동영상을 추가하기 위해 사용합니다.',
    NSLocationWhenInUseUsageDescription: '앱에서 연 페이지에 주변 정보를 표시하기 위해 사용합니다.',
  },
};

const plugins: NonNullable<ExpoConfig['plugins']> = [
  ['expo-splash-screen', { image: './assets/icon/foreground.png', backgroundColor: '#1E9FD2', imageWidth: 220 }],
  'expo-secure-store',
  // The screens are drawn from left to right in all languages of the app.
  ['expo-localization', { supportsRTL: false }],
  'expo-web-browser',
  'expo-tracking-transparency',
  'expo-apple-authentication',
];
if (hasFirebase) {
  // Google Maps can only be linked statically, and beside that Firebase must not come as a Swift package.
  plugins.push(['@react-native-firebase/app', { ios: { disableSPM: true } }]);
  plugins.push('@react-native-firebase/crashlytics', '@react-native-firebase/messaging');
}
const forceStaticLinking = ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging', 'RNFBRemoteConfig'];
plugins.push([
  'expo-build-properties',
  {
    android: {
      extraProguardRules: [
        // AppsFlyer looks for these classes by their names, and release builds would rename them.
        '-keep class com.android.installreferrer.** { *; }',
        // The maps' package opens a database as the app starts, and release builds would remove what makes it.
        '-keep class * extends androidx.room.RoomDatabase { <init>(); }',
      ].join('\n'),
    },
    ios: hasFirebase ? { useFrameworks: 'static', forceStaticLinking } : {},
  },
]);
// Without any key Android's map ends the app; with a wrong one it only stays empty.
plugins.push([
  'react-native-maps',
  { iosGoogleMapsApiKey: googleMapsKey, androidGoogleMapsApiKey: googleMapsKey ?? 'missing' },
]);
if (facebookAppId) {
  const clientToken = process.env.FACEBOOK_CLIENT_TOKEN;
  plugins.push(['react-native-fbsdk-next', { appID: facebookAppId, clientToken, displayName: 'Orvane' }]);
}

const config: ExpoConfig = {
  name: 'Orvane',
  slug: 'orvane',
  version: '1.0.0',
  scheme: envConfig.DEEP_LINK_SCHEME,
  icon: './assets/icon/icon.png',
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  // Without "ios" between them, Android would take the reasons for texts of its own.
  locales: Object.fromEntries(Object.entries(reasons).map(([language, texts]) => [language, { ios: texts }])),
  ios: {
    bundleIdentifier: 'test.orvane.app',
    buildNumber: '1',
    supportsTablet: true,
    usesAppleSignIn: true,
    googleServicesFile: hasFirebase ? googleIos : undefined,
    associatedDomains: [`applinks:${siteHost}`],
    // Without it the system gives out no push token.
    entitlements: hasFirebase
      ? { 'aps-environment': environment === 'development' ? 'development' : 'production' }
      : {},
    infoPlist: {
      ...reasons.en,
      LSApplicationQueriesSchemes: ['https', envConfig.DEEP_LINK_SCHEME, 'tel', 'mailto', 'comgooglemaps'],
    },
  },
  android: {
    package: 'test.orvane.app',
    versionCode: 1,
    // Packages ask for these, but the app uses nothing that needs them, and the store lists them to the guest.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_PHONE_STATE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: siteHost }, ...sitePaths.map((pathPattern) => ({ pathPattern }))],
      },
    ],
    adaptiveIcon: { foregroundImage: './assets/icon/foreground.png', backgroundColor: '#1E9FD2' },
    googleServicesFile: hasFirebase ? googleAndroid : undefined,
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon/icon.png' },
  experiments: { reactCompiler: true },
  extra: {
    environment,
    envConfig,
    hasFirebase,
    hasGoogleMaps: Boolean(googleMapsKey),
    hasFacebook: Boolean(facebookAppId),
  },
  plugins,
};

const mends = [giveMemory, keepOwnSettings, keepNewIntents, letAppsFlyerBuild, noticeDeadConnections, stayLight];
if (hasFirebase) mends.push(startFirebase, giveNotificationsASign);
export default mends.reduce((mended, mend) => mend(mended), config);
