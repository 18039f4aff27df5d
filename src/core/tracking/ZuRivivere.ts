import { envConfig, getDataFromStorage, OV_MEMBER_ID } from '@/core/config';
import { dateLibrary, OvLocale } from '@/core/locale';
import { getDaysUntil } from '@/core/time';
import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { crashReports } from '@/platform/crashReports';
import { errorReports } from '@/platform/errorReports';
import { socialEvents } from '@/platform/socialEvents';
import { getAffiliateId, ITEM_KEY } from './attributionValues';
import { checkIsGAStandardEvents, checkIsNewTrackingEvents } from './events';
import { TrackingStorage } from './TrackingStorage';

export type EventProperties = Record<string, unknown>;
type SentProperties = Record<string, string | number>;

interface SearchDates {
  checkinDate?: string | null;
  checkoutDate?: string | null;
  adult?: number;
  child?: readonly unknown[];
  roomQuantity?: number;
}

const toDay = (date: string | null | undefined) => {
  const day = dateLibrary(date ?? null);
  return day.isValid() ? day.format('YYYY-MM-DD') : null;
};

class TrackingDispatcher {
  /** The id that analytics gives this installation; empty until it arrives. */
  iid: string | undefined;

  init(): void {
    this.iid = '';
    analytics
      .getAppInstanceId()
      .then((id) => {
        this.iid = id ?? '';
      })
      .catch(() => undefined);
  }

  /** Reports what the traveller did. Never fails and is not waited for. */
  logEvent(name: string, properties: EventProperties = {}): void {
    if (!name) return;
    if (checkIsNewTrackingEvents(name)) this.sendTrackingEvents(name, properties).catch(() => undefined);
    else if (checkIsGAStandardEvents(name)) this.sendGAStandardEvent(name, properties).catch(() => undefined);
    else this.sendDefaultEvents(name, properties);
  }

  logError(error: unknown): true {
    const failure = error instanceof Error ? error : new Error(String(error));
    if (!envConfig.IS_SHOW_EVENT) errorReports.captureException(failure);
    crashReports.recordError(failure);
    return true;
  }

  identify({ userId, properties = {} }: { userId?: string | number | null; properties?: EventProperties }): void {
    const id = String(userId ?? '');
    crashReports.setUserId(id);
    crashReports.setAttributes({
      ...(properties as Record<string, string>),
      user_country: String(properties.user_country),
      ov_id: String(properties.ov_id),
    });
    analytics.setUserId(id).catch(() => undefined);
    errorReports.setUser({ id });
  }

  logUserEvent(attributes?: Record<string, string>): void {
    if (attributes && Object.keys(attributes).length > 0) crashReports.setAttributes(attributes);
  }

  /** Dates and party of a stay search, for the date picker's event. */
  getDataByCriteria({ checkinDate, checkoutDate, adult = 1, child = [], roomQuantity }: SearchDates) {
    const checkin = toDay(checkinDate);
    return {
      checkin_date: checkin,
      checkout_date: toDay(checkoutDate),
      date_diff: checkin && getDaysUntil(checkin),
      people: adult + child.length,
      quantity: roomQuantity,
      local: OvLocale.getLocale(),
    };
  }

  async sendTrackingEvents(name: string, properties: EventProperties): Promise<void> {
    const base = await this.getStoredProperties();
    const affiliateId = await getAffiliateId();
    this.send(name, this.sanitizeEventProperties({ ...base, aff_id: affiliateId, ...properties }));
  }

  async sendGAStandardEvent(name: string, properties: EventProperties): Promise<void> {
    const sent = this.sanitizeEventProperties({ ...(await this.getStoredProperties()), ...properties });
    const items = Array.isArray(properties.items)
      ? properties.items.map((item) => this.sanitizeEventProperties(item))
      : undefined;
    this.send(name, sent, items);
  }

  sendDefaultEvents(name: string, properties: EventProperties): void {
    const base = { locale: OvLocale.getLocale(), visitor_id: this.iid, DPL: 'false' };
    this.send(name, this.sanitizeEventProperties({ ...base, ...properties }));
  }

  /** The services take texts and numbers only. */
  sanitizeEventProperties(properties: EventProperties): SentProperties {
    const sent: SentProperties = {};
    for (const [name, value] of Object.entries(properties)) {
      if (typeof value === 'boolean') sent[name] = String(value);
      else if (typeof value === 'number' || (typeof value === 'string' && value !== '')) sent[name] = value;
    }
    return sent;
  }

  private async getStoredProperties(): Promise<EventProperties> {
    const memberId = await getDataFromStorage(OV_MEMBER_ID);
    const stored = await TrackingStorage.getAll();
    return {
      locale: stored[ITEM_KEY.LOCALE] || OvLocale.getLocale(),
      visitor_id: stored[ITEM_KEY.VISITOR_ID] || this.iid || null,
      crm_id: Number(stored[ITEM_KEY.CRM_ID]) || Number(memberId) || null,
      DPL: stored[ITEM_KEY.DPL] || 'false',
    };
  }

  // Line items are for the first service only.
  private send(name: string, properties: SentProperties, items?: SentProperties[]): void {
    for (const report of [
      () => analytics.logEvent(name, items ? { ...properties, items } : properties),
      () => socialEvents.logEvent(name, properties),
      () => attribution.logEvent(name, properties),
    ]) {
      report().catch(() => undefined);
    }
  }
}

/** The one way to report events and failures. */
export const ZuRivivere = new TrackingDispatcher();
