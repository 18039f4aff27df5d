import { recordCall } from './recordCall';

const nothingToTell = () => () => undefined;

export const attribution: typeof import('./attribution').attribution = {
  async start(options) {
    recordCall('attribution', 'start', [options]);
    return 'Success';
  },
  logEvent: async (name, values) => recordCall('attribution', 'logEvent', [name, values]),
  onInstallConversionData: nothingToTell,
  onAppOpenAttribution: nothingToTell,
  onDeepLink: nothingToTell,
};
