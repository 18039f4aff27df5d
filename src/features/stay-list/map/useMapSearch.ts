import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useLocale } from '@/core/locale';
import { useAppDispatch, useAppSelector } from '@/data/store';
import { getMapList } from '@/data/store/search';
import type { LatLng } from '@/platform/MapSurface';
import { getSearchRadius } from './mapPins';

interface Place {
  lat: number;
  lng: number;
}

const STAYS_AT_ONCE = 60;
const RELOAD_DELAY_MS = 500;
const OPENING_ZOOM = 12;

const round = (degrees: number) => Number(degrees.toFixed(3));

/**
 * Loads the stays around the destination, and around the map's own middle once the guest has moved it and asks for
 * them.
 */
export function useMapSearch(destination: Place, zoom = OPENING_ZOOM) {
  const dispatch = useAppDispatch();
  const { locale, currency } = useLocale();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const criteria = useAppSelector(({ search }) => search.stayCriteria);
  const searchQuery = useAppSelector(({ search }) => search.searchQuery);
  const advancedSearchOptions = useAppSelector(({ search }) => search.advancedSearchOptions);
  const hasFailed = useAppSelector(({ search }) => search.mapList.hasFailed);
  const [centre, setCentre] = useState(destination);
  const [canReload, setCanReload] = useState(false);
  const [isReloading, setIsReloading] = useState(false);
  const lastRadius = useRef(0);

  // Only the reload button may narrow the search: what else asks again must not take away the stays around.
  function loadMapList(coordinate: Place, leastRadius: number) {
    setCentre(coordinate);
    setCanReload(false);
    const radius = Math.max(getSearchRadius(zoom), leastRadius);
    lastRadius.current = radius;
    const search = { criteria, searchQuery, advancedSearchOptions, locale, currency };
    return dispatch(getMapList({ ...search, limit: STAYS_AT_ONCE, coordinate, radius }));
  }

  const loadDestination = useEffectEvent(() => {
    loadMapList(destination, getSearchRadius(OPENING_ZOOM));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new search starts at its destination.
  useEffect(() => loadDestination(), [criteria]);

  const loadAgain = useEffectEvent(() => {
    loadMapList(centre, lastRadius.current);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes what the same place offers.
  useEffect(() => loadAgain(), [searchQuery, locale, currency, isLoggedIn]);

  const reloadTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(reloadTimer.current), []);

  function reload() {
    setIsReloading(true);
    clearTimeout(reloadTimer.current);
    reloadTimer.current = setTimeout(async () => {
      // After a failure the map is still to be filled, as at its opening.
      await loadMapList(centre, hasFailed ? getSearchRadius(OPENING_ZOOM) : 0);
      setIsReloading(false);
    }, RELOAD_DELAY_MS);
  }

  /** The map rests at another place. */
  function noteCentre({ latitude, longitude }: LatLng) {
    const moved = { lat: round(latitude), lng: round(longitude) };
    if (moved.lat === centre.lat && moved.lng === centre.lng) return;
    setCentre(moved);
    setCanReload(true);
  }

  return { canReload, isReloading, reload, noteCentre };
}
