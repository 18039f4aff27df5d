/** Where a search bar stands: it decides which texts the bar shows and how it is drawn. */
export const SEARCH_BAR_TYPE = {
  INDEX: 'INDEX',
  LIST: 'LIST',
  MAP: 'MAP',
  PROPERTY: 'PROPERTY',
  INDEX_GROUP: 'INDEX_GROUP',
  LIST_GROUP: 'LIST_GROUP',
  LIST_CRUISE: 'LIST_CRUISE',
  INDEX_CRUISE: 'INDEX_CRUISE',
  PACKAGE: 'PACKAGE',
} as const;

export type SearchBarType = keyof typeof SEARCH_BAR_TYPE;

/** The products that the home screen searches for. */
export const SEARCH_TYPE = { BNB: 'bnb', GROUP: 'group', CRUISE: 'cruise' } as const;

export type SearchType = (typeof SEARCH_TYPE)[keyof typeof SEARCH_TYPE];
