import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
  withProjectBuildGradle,
} from 'expo/config-plugins';

// What the projects that Expo makes for Android and iOS lack. `app.config.ts` puts each of these around the configuration.

/** A release build shrinks the code of all packages at once, and the template gives it only 2 GB. */
export function giveMemory(config: ExpoConfig): ExpoConfig {
  return withGradleProperties(config, (file) => {
    for (const line of file.modResults) {
      if (line.type === 'property' && line.key === 'org.gradle.jvmargs') {
        line.value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
      }
    }
    return file;
  });
}

/** Firebase's own plugin doesn't find the place in this Expo version's project, and warns of it. */
export function startFirebase(config: ExpoConfig): ExpoConfig {
  return withAppDelegate(config, (file) => {
    const { contents } = file.modResults;
    if (!contents.includes('FirebaseApp.configure()')) {
      file.modResults.contents = contents.replace(/^ *return super\.application\(/m, '    FirebaseApp.configure()\n$&');
    }
    return file;
  });
}

/** Android draws a notification's sign from an outline, and the app's icon fills all of its area. */
export function giveNotificationsASign(config: ExpoConfig): ExpoConfig {
  return withAndroidManifest(config, (file) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults),
      'com.google.firebase.messaging.default_notification_icon',
      '@mipmap/ic_launcher_foreground',
      'resource',
    );
    return file;
  });
}

/** AppsFlyer brings backup rules, and Facebook screens from right to left. Android's build asks whose hold: ours. */
export function keepOwnSettings(config: ExpoConfig): ExpoConfig {
  return withAndroidManifest(config, (file) => {
    const [application] = file.modResults.manifest.application ?? [];
    if (application) {
      application.$['tools:replace'] = 'android:dataExtractionRules,android:fullBackupContent,android:supportsRtl';
    }
    return file;
  });
}

/** AppsFlyer's package needs a class that Android's build makes only when asked, and doesn't ask for it. */
export function letAppsFlyerBuild(config: ExpoConfig): ExpoConfig {
  return withProjectBuildGradle(config, (file) => {
    file.modResults.contents = CodeGenerator.mergeContents({
      tag: 'appsflyer',
      src: file.modResults.contents,
      anchor: /^apply plugin/,
      offset: 0,
      comment: '//',
      newSrc: "project(':react-native-appsflyer').afterEvaluate { it.android.buildFeatures.buildConfig = true }",
    }).contents;
    return file;
  });
}

/**
 * Android's requests know no limit of their own, so a connection that died while the phone slept would take in all that
 * follow, and answer none. Just below the app's own 30 seconds, so that a second try finds a new connection.
 */
export function noticeDeadConnections(config: ExpoConfig): ExpoConfig {
  return withMainApplication(config, (file) => {
    file.modResults.contents = CodeGenerator.mergeContents({
      tag: 'read-timeout',
      src: file.modResults.contents,
      anchor: /loadReactNative\(this\)/,
      offset: 0,
      comment: '//',
      newSrc: `    com.facebook.react.modules.network.OkHttpClientProvider.run {
      setOkHttpClientFactory { createClientBuilder().readTimeout(28, java.util.concurrent.TimeUnit.SECONDS).build() }
    }`,
    }).contents;
    return file;
  });
}

/**
 * Android often ends an app in the background, and later starts it again with the intent of its first start. That one
 * has been followed by then, and the new one, of a notification or a link, comes before React Native can take it.
 */
export function keepNewIntents(config: ExpoConfig): ExpoConfig {
  return withMainActivity(config, (file) => {
    file.modResults.contents = CodeGenerator.mergeContents({
      tag: 'new-intents',
      src: file.modResults.contents,
      anchor: /^class MainActivity/,
      offset: 1,
      comment: '//',
      newSrc: `  override fun onRestoreInstanceState(savedInstanceState: Bundle) {
    super.onRestoreInstanceState(savedInstanceState)
    intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
  }

  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
`,
    }).contents;
    return file;
  });
}

/** All screens are light, so a phone set to dark may not give them its white texts. */
export function stayLight(config: ExpoConfig): ExpoConfig {
  return withAndroidStyles(config, (file) => {
    const theme = file.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (theme) theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    // Some makers' phones darken light apps by themselves.
    file.modResults = AndroidConfig.Styles.assignStylesValue(file.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:forceDarkAllowed',
      targetApi: '29',
      value: 'false',
    });
    return file;
  });
}
