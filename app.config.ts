import type { ExpoConfig } from 'expo/config';

const environment = process.env.APP_ENV ?? 'development';
const envConfig = require(`./config/${environment}.json`);

const config: ExpoConfig = {
  name: 'Orvane',
  slug: 'orvane',
  version: '1.0.0',
  scheme: envConfig.DEEP_LINK_SCHEME,
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'test.orvane.app', supportsTablet: true },
  android: { package: 'test.orvane.app' },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  extra: { environment, envConfig },
};

export default config;
