import { completeAddress } from '@/platform/completeAddress';
import { deviceInfo } from '@/platform/deviceInfo';
import { manifestExtra } from '@/platform/manifest';
import type own from '../../../config/development.json';
import type shared from '../../../config/shared.json';

export type EnvConfig = typeof shared &
  typeof own & {
    /** Failures stay out of Sentry: in Android's development build only. */
    IS_SHOW_EVENT: boolean;
  };

interface Manifest {
  environment?: string;
  envConfig?: Record<string, unknown>;
}

export function readEnvConfig({ environment, envConfig }: Manifest, os: 'android' | 'ios'): EnvConfig {
  if (!envConfig) {
    throw new Error(
      'Cannot get the environment config from the manifest constants. Set extra.envConfig in app.config.ts.',
    );
  }
  if (!environment) {
    throw new Error(
      'Cannot get the environment info from the manifest constants. Set extra.environment in app.config.ts.',
    );
  }
  const completed = Object.entries(envConfig).map(([key, value]) => [
    key,
    typeof value === 'string' ? completeAddress(value) : value,
  ]);
  return { ...Object.fromEntries(completed), IS_SHOW_EVENT: environment === 'development' && os === 'android' };
}

/** The settings of this build. Everyone who has the app can read them. */
export const envConfig = readEnvConfig(manifestExtra, deviceInfo.os);
