export interface Destination {
  locale?: string;
  /** Codes joined by "," or "_". */
  tags?: string;
  country?: string | null;
  city?: string | null;
  type: string;
  keyword?: string | null;
  /** The place under the name of its own type. */
  [value: string]: string | null | undefined;
}

/** The path that the web site has for a search, as analytics knows the list. */
export function getPathnameFromDestination({
  tags = '',
  country,
  city,
  type,
  keyword,
  ...values
}: Destination): string {
  const value = values[type];
  if (type === 'keyword') return `search/${encodeURIComponent(keyword ?? '')}/`;
  if (type === 'bnb') return `view/${country}/${city}/${value ?? ''}/`;
  return [
    tags && `tag/${tags.replaceAll(',', '_')}/`,
    country && `list/${country}/`,
    city && `${city}/`,
    value && `${type}/${value}/`,
  ]
    .filter(Boolean)
    .join('');
}
