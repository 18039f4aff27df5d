import { recordCall } from './recordCall';
import { removeSecrets } from './removeSecrets';
import { tellOfPhone } from './tellOfPhone';

export const crashReports: typeof import('./crashReports').crashReports = {
  recordError: (error) => recordCall('crashReports', 'recordError', [removeSecrets(error)]),
  setUserId: (id) => recordCall('crashReports', 'setUserId', [id]),
  setAttributes: (attributes) => recordCall('crashReports', 'setAttributes', [attributes]),
  crash: () => {
    recordCall('crashReports', 'crash');
    tellOfPhone('A phone ends the app here.');
  },
};
