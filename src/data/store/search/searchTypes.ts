import type { AdvancedSearchOption, StayListItem, StaySearchResult, Tag } from '@/data/http';
import type { DestinationItem } from '@/data/searchIndex';
import type { LandmarkPreference } from './landmarkPreference';

export type { DestinationItem };

export interface SearchCriteria {
  /** "random" for a free keyword, "bnb" for a single stay, else the kind of the chosen place. */
  listType: string;
  identifier?: string | null;
  /** Lower-case two-letter code. */
  countryCode?: string | null;
  cityId?: number | string | null;
  /** The city of the place, as list requests name it. It is set with the place, so that both always agree. */
  city?: string | null;
  /** The place's name as the search box shows it. */
  keyword?: string | null;
  autoCompleteItem?: DestinationItem | null;
  activeTagByCode: Record<string, { code: string }>;
  /** "YYYY-MM-DD", as all dates of a search. */
  checkinDate: string;
  checkoutDate: string;
  adult: number;
  /** One age a child. */
  child: (number | string)[];
  roomQuantity: number;
  minPrice?: number | null;
  maxPrice?: number | null;
  priceStep?: number | null;
  sortBy: string;
  activityStartDate?: string | null;
  /** Changes with the dates, the guests, the rooms and the currency; prices are kept under it. */
  criteriaHash: string | null;
  filterOption?: string[];
  roomType?: string[];
  bedType?: string[];
  bnbService?: string[];
  checkinOption?: string[];
}

/** The advanced filters: a list of codes for each filter group, and the ends of the price slider. */
export interface SearchQuery {
  minPrice: number;
  maxPrice: number;
  common: string[];
  popular?: string[];
  special_events?: string[];
  room_offers?: string[];
  property_type?: string[];
  room_type?: string[];
  checkin_info?: string[];
  bed_type?: string[];
  facility_service?: string[];
  room_amenities?: string[];
  parenting_facilities?: string[];
  pets_friendly?: string[];
  camping?: string[];
  camping_facility?: string[];
  recreation_facility?: string[];
  transportation_facility?: string[];
  sliderMin?: number;
  sliderMax?: number;
}

/** What a stay search answers, without the rows. */
export type ListExtraInfo = Omit<StaySearchResult, 'rows'>;

export interface BnbList {
  list: StayListItem[] | null;
  /** The rows by the offset of their page: a page that comes again takes its old place. */
  pages: Record<number, StayListItem[]>;
  bnbCount: number | null;
  roomCount?: number | null;
  listExtraInfo: ListExtraInfo | null;
  pageSize: number;
  offset: number;
  hasMoreResult: boolean;
  isFetching: boolean;
  matchType?: string;
}

export interface SearchState {
  /** The search that lists, stays and rooms are asked for with. */
  criteria: SearchCriteria;
  /** The same without the day of an activity, tour or cruise: a new record means that stays are searched for anew. */
  stayCriteria: Omit<SearchCriteria, 'activityStartDate'>;
  /** What pickers have changed and nothing has committed yet. */
  tempCriteria: Partial<SearchCriteria>;
  searchQuery: SearchQuery;
  advancedSearchOptions: AdvancedSearchOption[];
  bnbList: BnbList;
  mapList: { list: StayListItem[]; isFetching: boolean; hasFailed?: boolean };
  failedBnbList: boolean;
  isBnbNotFound: boolean;
  currentPage: string | null;
  landmarkPreference: LandmarkPreference;
  tagList?: Tag[];
}
