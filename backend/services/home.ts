/*
 * Answers the requests for regions, icons, editors' content and promotions with JSON built from
 * the db. Handlers filter the records, cut them down to the fields that are sent or group them by
 * region, and choose texts in the caller's language. Records mostly pass through withReply on
 * their way out, together with the fields chosen here. Nothing in the db is changed.
 */
import type { Locale, Names } from '../basics.ts';
import { countryName, findCountry } from '../data/countries.ts';
import { REGIONS } from '../data/places.ts';
import type { Db, Place, Region, Sent } from '../db.ts';
import { Answer, type Call, isRecord, type Routes, readList, withReply } from '../http.ts';
import { readLocale } from '../locales.ts';

/**
 * One instance answers every unknown id, so no handler may alter it for a single request.
 */
const NOT_FOUND = new Answer({ message: 'not found' }, { status: 404 });

/** What an editor wrote, as it stands. */
function sent(record: Sent): Record<string, unknown> {
  // The reply is taken out of the fields, but the whole record still goes to withReply.
  const { reply: _, ...fields } = record;
  return withReply(record, fields);
}

/** Of texts that were written in every language, the one asked for. */
function inLanguage(content: unknown, locale: Locale) {
  // Goes one level deep: with en-us, { title: { 'en-us': 'Sale' }, image: 'a.png' } becomes {
  // title: 'Sale', image: 'a.png' }. Content that isn't a record is returned untouched.
  if (!isRecord(content)) return content;
  return Object.fromEntries(
    Object.entries(content).map(([field, text]) => [field, isRecord(text) ? text[locale] : text]),
  );
}

function withoutId(record: Sent): Record<string, unknown> {
  const { id: _, ...fields } = sent(record);
  return fields;
}

/** Groups records in the order in which their groups first appear. */
function group<T>(records: T[], key: (record: T) => string): [string, T[]][] {
  // A Map keeps the order of insertion, so a1, b1, a2 grouped by letter give a with [a1, a2], then
  // b with [b1].
  const groups = new Map<string, T[]>();
  for (const record of records) groups.set(key(record), [...(groups.get(key(record)) ?? []), record]);
  return [...groups];
}

/**
 * The city's identifier comes from the city's own record if there is one, else from the copy on
 * the place. Only an area gets an `area` field.
 */
function toPoi(db: Db, place: Place, { locale }: Call) {
  const country = findCountry(place.countryId);
  return withReply(place, {
    id: place.id,
    name: (place.listNames ?? place.names)[locale],
    type: place.type,
    city: { id: place.cityId, identifier: db.places.get(`city-${place.cityId}`)?.identifier ?? place.cityIdentifier },
    country: {
      id: place.countryId,
      code: country?.code.toLowerCase() ?? '',
      name: countryName(place.countryId, locale),
    },
    ...(place.type === 'area' && { area: { id: place.areaId, identifier: place.identifier } }),
  });
}

/**
 * Regions come in the order of REGIONS, and one without places stays in the list with no
 * subregions. A subregion takes its name from its first place, or shows its id if that has none.
 */
function stayRegions(call: Call) {
  const { db, locale } = call;
  const places = [...db.places.values()];
  return {
    regions: REGIONS.map((region) => ({
      id: region.id,
      name: region.names[locale],
      subRegions: group(
        places.filter(({ regionId }) => regionId === region.id),
        ({ subRegion }) => subRegion ?? '',
      ).map(([id, inside]) => ({
        id,
        name: inside[0]?.subRegionNames?.[locale] ?? id,
        pois: inside.map((place) => toPoi(db, place, call)),
      })),
    })),
  };
}

function cruiseRegions({ db, query, locale }: Call) {
  const cruises = [...db.products.values()].filter(({ port }) => port !== undefined);
  const ships = readList(query.cruiseId);
  // No chosen ship means all ships.
  const ofShips = cruises.filter(({ shipId }) => ships.length === 0 || ships.includes(String(shipId)));
  // A chosen port leaves the list of ports whole, so that another can be chosen; so does a chosen route.
  const portIds = new Set<unknown>(
    ofShips.filter(({ routeId }) => !query.routeId || String(routeId) === query.routeId).map(({ port }) => port),
  );
  // The mirror of portIds: each list is narrowed by the other choice only. With sailings P1/R1 and
  // P2/R2 and port P1 chosen, routes shrink to R1 while ports remain P1 and P2.
  const routeIds = new Set<unknown>(
    ofShips.filter(({ port }) => !query.portId || port === query.portId).map(({ routeId }) => routeId),
  );

  // Groups are formed by the translated name, so areas that share a name in this language become
  // one.
  const nameOf = (region: Region, field: string) => (region[field] as Names)[locale];
  const regions = [...db.regions.values()];
  const ports = regions.filter(({ kind, id }) => kind === 'port' && portIds.has(id));
  // Routes are matched and sent by routeId, not by the record's id, because the client sends that
  // value back as query.routeId.
  const routes = regions.filter(({ kind, routeId }) => kind === 'route' && routeIds.has(routeId));
  return {
    portRegions: group(ports, (port) => nameOf(port, 'area')).map(([name, inArea]) => ({
      name,
      countries: group(inArea, (port) => nameOf(port, 'country')).map(([country, inCountry]) => ({
        name: country,
        ports: inCountry.map((port) => withReply(port, { id: port.id, name: nameOf(port, 'names') })),
      })),
    })),
    routeRegions: group(routes, (route) => nameOf(route, 'area')).map(([name, inArea]) => ({
      name,
      routes: inArea.map((route) => withReply(route, { id: route.routeId, name: nameOf(route, 'names') })),
    })),
  };
}

/**
 * The collection is read on each request, so later changes to it are served. A request without a
 * Bearer header gets a 401.
 */
function cmsList(collection: 'cmsSections' | 'cmsTabs') {
  return ({ db, headers }: Call) =>
    headers.authorization?.startsWith('Bearer ')
      ? { data: [...db[collection].values()].map(sent) }
      : new Answer({ data: null, error: { status: 401, name: 'UnauthorizedError' } }, { status: 401 });
}

export const homeRoutes: Routes = {
  'GET /web-api/v1/bnbs/regions': stayRegions,
  'GET /web-api/v1/index/icons': ({ db }) => ({ icons: [...db.icons.values()].map(withoutId) }),
  'GET /web-api/v1/activity/regions': ({ db }) => ({
    regions: [...db.regions.values()]
      .filter(({ kind }) => kind === 'group')
      .map((region) => withReply(region, { id: region.regionId, name: region.name, subRegions: region.subRegions })),
  }),
  'GET /web-api/v1/cruise/regions': cruiseRegions,

  'GET /content/ctf-api/v1/indexSpecialSections/:id': ({ db, params }) => {
    const sections = db.specialSections.get(params.id);
    return sections ? withoutId(sections) : NOT_FOUND;
  },
  'GET /content/ctf-api/v1/specialPage/:id': ({ db, params }) => {
    const page = db.specialPages.get(params.id);
    return page ? withoutId(page) : NOT_FOUND;
  },

  'GET /cms/api/index-content-sections': cmsList('cmsSections'),
  'GET /cms/api/index-content-tabs': cmsList('cmsTabs'),

  'GET /api/v2/promotions': ({ db, query }) => {
    const cities = readList(query.cityIds);
    return {
      success: [...db.promotions.values()]
        .filter(({ cityIds, isActive }) => {
          // City ids become text to match those from the query. A promotion without cities is
          // shown whatever cities were asked for.
          const own = (cityIds as number[] | undefined)?.map(String) ?? [];
          // A promotion that doesn't say whether it is active counts as active, so isActive=false
          // finds only those marked false. Without that parameter both kinds are wanted.
          const isWanted = query.isActive === undefined || String(isActive ?? true) === query.isActive;
          return isWanted && (own.length === 0 || own.some((id) => cities.includes(id)));
        })
        .map((promotion) => sent({ ...promotion, content: inLanguage(promotion.content, readLocale(query.locales)) })),
    };
  },
};
