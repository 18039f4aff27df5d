import type { AffiliateChannel } from './affiliate';
import { isProductionBuild } from './manifest';
import { plainStorage } from './plainStorage';
import { recordCall } from './recordCall';

const CHANNEL = 'orvane:affiliateChannel';

async function readChannel(): Promise<AffiliateChannel | null> {
  try {
    return JSON.parse((await plainStorage.getItem(CHANNEL)) ?? 'null');
  } catch {
    return null;
  }
}

// Like the service, the last link that names an affiliate is the current channel.
async function keepChannel(url: string): Promise<void> {
  const query = URL.canParse(url) ? new URL(url).searchParams : undefined;
  const affID = query?.get('aff_id');
  if (!query || !affID) return;
  const channel: AffiliateChannel = {
    channelInfo: {
      conversionID: query.get('conversionID') ?? undefined,
      utm: {
        affID,
        source: query.get('utm_source') ?? undefined,
        campaign: query.get('utm_campaign') ?? undefined,
      },
    },
  };
  await plainStorage.setItem(CHANNEL, JSON.stringify(channel)).catch(() => undefined);
}

export const createAffiliateClient: typeof import('./affiliate').createAffiliateClient = () => ({
  async initWithDeepLink(url) {
    recordCall('affiliate', 'initWithDeepLink', [url]);
    if (!isProductionBuild) await keepChannel(url);
  },
  getAffiliateId: async () => (await readChannel())?.channelInfo?.utm?.affID ?? null,
  channels: { getCurrent: readChannel },
  reportOrder: async (orderId, options) => recordCall('affiliate', 'reportOrder', [orderId, options]),
});
