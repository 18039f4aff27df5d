export interface SegmentationItem {
  id: string | number | null;
  name: string | null;
  price?: number;
  quantity?: number;
}

/** One event for the segmentation service: what happened, and where in the app. */
export interface SegmentationEvent {
  kind: 'appOpen' | 'custom' | 'search' | 'productImpression' | 'addToCart' | 'purchase';
  /** Of a custom event. */
  name?: string;
  /** Of a custom event, as JSON text. */
  data?: string;
  /** Of a search: what was looked for. */
  label?: unknown;
  items?: SegmentationItem[];
  transactionId?: string;
  revenue?: number;
  /** The page, as an address in the app's own scheme. */
  location?: string;
  locationTitle?: string;
}

/** Makes the events that `segmentation.trackEvent` sends. */
export const OSGEventBuilder = {
  appOpen: (): SegmentationEvent => ({ kind: 'appOpen' }),
  custom: (name: string, data: string): SegmentationEvent => ({ kind: 'custom', name, data }),
  search: (label: unknown): SegmentationEvent => ({ kind: 'search', label }),
  productImpression: (items: SegmentationItem[]): SegmentationEvent => ({ kind: 'productImpression', items }),
  addToCart: (items: SegmentationItem[]): SegmentationEvent => ({ kind: 'addToCart', items }),
  purchase: (transactionId: string, revenue: number, items: SegmentationItem[]): SegmentationEvent => ({
    kind: 'purchase',
    transactionId,
    revenue,
    items,
  }),
};
