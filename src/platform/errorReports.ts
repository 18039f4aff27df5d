import { phoneSdk, quietly } from './phoneSdk';
import { removeSecrets } from './removeSecrets';

export interface ErrorContext {
  tags?: Record<string, string>;
  extra?: Record<string, unknown>;
}

const loadSentry = phoneSdk('Sentry', () => require('@sentry/react-native') as typeof import('@sentry/react-native'));

let isStarted = false;

/** Sentry. Reports never fail and nobody waits for them. */
export const errorReports = {
  start: ({ dsn, environment }: { dsn: string; environment: string }): void =>
    quietly(() => {
      if (dsn === '') return;
      loadSentry().init({
        dsn,
        environment,
        beforeSend: removeSecrets,
        beforeBreadcrumb: removeSecrets,
        // An iPhone's own notes of requests never pass through `removeSecrets`, and the JavaScript half notes them too.
        enableNetworkBreadcrumbs: false,
      });
      isStarted = true;
    }),
  /** Whether reports reach the service. */
  isEnabled: (): boolean => isStarted,
  captureMessage: (message: string): void => quietly(() => loadSentry().captureMessage(message)),
  captureException: (error: unknown, context?: ErrorContext): void =>
    quietly(() => loadSentry().captureException(error, context)),
  setUser: (user: { id: string }): void => quietly(() => loadSentry().setUser(user)),
};
