import { recordCall } from './recordCall';
import { removeSecrets } from './removeSecrets';

const record = (name: string, ...args: unknown[]) => recordCall('errorReports', name, args.map(removeSecrets));

export const errorReports: typeof import('./errorReports').errorReports = {
  start: (options) => record('start', options),
  isEnabled: () => true,
  captureMessage: (message) => record('captureMessage', message),
  captureException: (error, context) =>
    context ? record('captureException', error, context) : record('captureException', error),
  setUser: (user) => record('setUser', user),
};
