import { useEffect, useState } from 'react';

import { DEFAULT_LOCALE, dateLibrary, i18n } from '@/core/locale';
import { ChannelExpansionSdk } from '@/core/tracking';
import { analytics } from '@/platform/analytics';
import { deviceInfo } from '@/platform/deviceInfo';
import { bestLanguage } from '@/platform/localization';
import { regionSettings } from '@/platform/regionSettings';

export type Fact = [label: string, value: string | number | boolean | null | undefined];

const ATTRIBUTION_DAYS = 45;

type Answers = {
  uniqueId?: string;
  instanceId?: string | null;
  carrier?: string;
  ipAddress?: string;
  advertisingId?: string;
  channel?: Awaited<ReturnType<typeof ChannelExpansionSdk.channels.getCurrent>>;
  expires?: string;
};

/** What the device, its languages, analytics and the attribution service say. */
export function useDeviceFacts(): Record<'Environment' | 'Locale' | 'Firebase' | 'Affiliation', Fact[]> {
  const [answers, setAnswers] = useState<Answers>({});

  useEffect(() => {
    const keep = (name: keyof Answers, question: Promise<unknown>) =>
      question.then((answer) => setAnswers((now) => ({ ...now, [name]: answer }))).catch(() => undefined);
    keep('uniqueId', deviceInfo.getUniqueId());
    keep('instanceId', analytics.getAppInstanceId());
    keep('carrier', deviceInfo.getCarrier());
    keep('ipAddress', deviceInfo.getIpAddress());
    keep('advertisingId', deviceInfo.getAdvertisingId());
    const channel = ChannelExpansionSdk.channels.getCurrent();
    keep('channel', channel);
    keep(
      'expires',
      channel.then(() => dateLibrary().add(ATTRIBUTION_DAYS, 'day').format()),
    );
  }, []);

  const languages = Object.values(i18n).map(({ iOSLocale }) => iOSLocale);
  const { conversionID, utm } = answers.channel?.channelInfo ?? {};
  return {
    Environment: [
      ['isEmulator', deviceInfo.isEmulator],
      ['isHermes', 'HermesInternal' in globalThis],
      ['Unique ID', answers.uniqueId],
      ['Bundle ID', deviceInfo.getBundleId()],
      ['Device ID', deviceInfo.getDeviceId()],
      ['IDFA', answers.advertisingId],
      ['Version', deviceInfo.getVersion()],
      ['Build Number', deviceInfo.getBuildNumber()],
      ['Timezone', regionSettings.getTimeZone()],
      ['Carrier', answers.carrier],
      ['Brand', deviceInfo.getBrand()],
      ['Model', deviceInfo.getModel()],
      ['OS', deviceInfo.getSystemName()],
      ['OS Version', deviceInfo.getSystemVersion()],
      ['IP Address', answers.ipAddress],
    ],
    Locale: [
      ['Default Locale', DEFAULT_LOCALE],
      ['Supported Locale', languages.join(', ')],
      ['User Preferred Locale', regionSettings.getLanguages().join(', ')],
      ['Best Match', bestLanguage(languages)],
    ],
    Firebase: [['Instance ID', answers.instanceId]],
    Affiliation: [
      ['affiliation.id', Number(utm?.affID) || null],
      ['affiliation.expires', answers.expires],
      ['affiliation.conversionID', conversionID],
      ['affiliation.utmSource', utm?.source],
      ['affiliation.utmCampaign', utm?.campaign],
    ],
  };
}
