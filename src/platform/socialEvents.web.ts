import { recordCall } from './recordCall';

export const socialEvents: typeof import('./socialEvents').socialEvents = {
  logEvent: async (name, parameters) => recordCall('socialEvents', 'logEvent', [name, parameters]),
};
