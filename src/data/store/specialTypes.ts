import type { IndexSpecialData, SpecialPageData } from '@/data/http';

export interface SpecialState {
  /** The page that the record below belongs to. */
  pageId?: string;
  loading: boolean;
  /** Of the last request of either kind. */
  error: unknown;
  specialData: SpecialPageData | null;
  /** The home screen's curated sections. */
  indexData: IndexSpecialData | null;
}
