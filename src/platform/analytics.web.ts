import { plainStorage } from './plainStorage';
import { recordCall } from './recordCall';
import { createUuid } from './uuid';

const INSTANCE_ID = 'orvane:appInstanceId';

export const analytics: typeof import('./analytics').analytics = {
  // As on a phone, an installation keeps its id.
  async getAppInstanceId() {
    const stored = await plainStorage.getItem(INSTANCE_ID);
    if (stored) return stored;
    const id = createUuid();
    await plainStorage.setItem(INSTANCE_ID, id);
    return id;
  },
  logEvent: async (name, parameters) => recordCall('analytics', 'logEvent', [name, parameters]),
  setUserId: async (id) => recordCall('analytics', 'setUserId', [id]),
};
