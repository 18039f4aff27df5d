import Constants from 'expo-constants';

interface ManifestExtra {
  environment?: string;
  envConfig?: Record<string, unknown>;
  hasFirebase?: boolean;
  hasGoogleMaps?: boolean;
  hasFacebook?: boolean;
}

/** What app.config.ts put into this build. */
export const manifestExtra: ManifestExtra = Constants.expoConfig?.extra ?? {};

/** Simulations and recorders work in every build but this one. */
export const isProductionBuild = manifestExtra.environment === 'production';
