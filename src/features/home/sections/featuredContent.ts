import { envConfig } from '@/core/config';
import { handleResponse, readBody, toQueryString } from '@/data/http';

export interface FeaturedContentCard {
  id: number;
  title: string;
  description: string;
  imageUrl: string;
  link?: string;
  /** Where the card is listed. */
  tabs?: { id: number }[];
}

interface Sorted {
  sort?: number;
  updatedAt?: string;
}

export interface FeaturedContentSection extends Sorted {
  sectionKey: string;
  title: string;
  seeMoreLink?: string;
  cardType?: string;
  cards?: FeaturedContentCard[];
}

export interface FeaturedContentTab extends Sorted {
  id: number;
  title: string;
  sectionKey: string;
}

type CmsList<Entry> = { data: Entry[] };

// The CMS is an outside service: it gets its own read token, and none of what the agency's services are told.
async function fetchList(path: string, params: object): Promise<unknown> {
  const response = await fetch(`${envConfig.STRAPI_ORIGIN}/api${path}?${toQueryString(params)}`, {
    headers: { Authorization: `Bearer ${envConfig.STRAPI_API_TOKEN}` },
  });
  return handleResponse(response);
}

const PUBLISHED = { status: 'published' };

export const getIndexFeaturedSections = (params: object = PUBLISHED): Promise<CmsList<FeaturedContentSection>> =>
  readBody(fetchList('/index-content-sections', { ...params, 'populate[cards][populate]': '*' }), { data: [] });

export const getIndexFeaturedTabs = (params: object = PUBLISHED): Promise<CmsList<FeaturedContentTab>> =>
  readBody(fetchList('/index-content-tabs', params), { data: [] });

/** As editors number them, those without a number last; among equals the oldest first. */
export function sortBySortThenUpdatedAt(a: Sorted, b: Sorted): number {
  const [first, second] = [a.sort ?? Number.POSITIVE_INFINITY, b.sort ?? Number.POSITIVE_INFINITY];
  if (first !== second) return first - second;
  return (a.updatedAt ?? '').localeCompare(b.updatedAt ?? '', undefined, { numeric: true });
}

/** What is to be shown: the sections that have cards, each with the tabs that its own cards name. */
export function arrangeSections(sections: FeaturedContentSection[], tabs: FeaturedContentTab[]) {
  const sortedTabs = [...tabs].sort(sortBySortThenUpdatedAt);
  return [...sections].sort(sortBySortThenUpdatedAt).flatMap((section) => {
    const cards = section.cards ?? [];
    if (cards.length === 0) return [];
    const named = new Set(cards.flatMap((card) => card.tabs ?? []).map(({ id }) => id));
    return {
      section,
      cards,
      tabs: sortedTabs.filter(({ id, sectionKey }) => sectionKey === section.sectionKey && named.has(id)),
    };
  });
}
