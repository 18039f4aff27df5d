import { NativeModules } from 'react-native';

import { quietly } from './phoneSdk';

export interface AffiliateChannel {
  channelInfo?: {
    conversionID?: string | number;
    utm?: { affID?: string | number; source?: string; campaign?: string };
  };
}

interface AffiliateModule {
  start(environment: string, url: string): Promise<void>;
  getAffiliateId(environment: string): Promise<string | number | null>;
  getCurrentChannel(environment: string): Promise<AffiliateChannel | null>;
  reportOrder(environment: string, orderId: string, headers: Record<string, string>): Promise<void>;
}

// The vendor ships its SDK without a package for this toolkit: it needs a native module, which is yet to be written.
function getModule(): AffiliateModule {
  const module = NativeModules.OrvaneAffiliate as AffiliateModule | undefined;
  if (!module) throw new Error('The affiliate channel-expansion SDK is not linked into this build.');
  return module;
}

const PATIENCE_MS = 2000;

// Every link and every request waits for this service, so its failures and its silence end here.
async function orNothing<Result>(ask: () => Promise<Result>): Promise<Result | null> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<null>((resolve) => {
    timer = setTimeout(resolve, PATIENCE_MS, null);
  });
  try {
    return await Promise.race([ask(), silence]);
  } catch (error) {
    quietly(() => {
      throw error;
    });
    return null;
  } finally {
    clearTimeout(timer);
  }
}

/** The affiliate channel-expansion service. No operation here ever fails. */
export function createAffiliateClient(environment: string) {
  return {
    /** Tells the service which link opened the app. */
    initWithDeepLink: async (url: string): Promise<void> => {
      await orNothing(() => getModule().start(environment, url));
    },
    /** The affiliate id that the service keeps itself, if any. */
    getAffiliateId: (): Promise<string | number | null> => orNothing(() => getModule().getAffiliateId(environment)),
    channels: {
      getCurrent: (): Promise<AffiliateChannel | null> => orNothing(() => getModule().getCurrentChannel(environment)),
    },
    reportOrder: async (orderId: string, { headers }: { headers: Record<string, string> }): Promise<void> => {
      await orNothing(() => getModule().reportOrder(environment, orderId, headers));
    },
  };
}
