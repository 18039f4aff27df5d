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

const round = (degrees: number) => Number(degrees.toFixed(3));

/**
 * Loads the stays around the destination, and around the map's own middle once the guest has moved it and asks for
 * them.
 */
export function useMapSearch(destination: Place, zoom = 12) {
  const dispatch = useAppDispatch();
  const { locale, currency } = useLocale();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const criteria = useAppSelector(({ search }) => search.stayCriteria);
  const searchQuery = useAppSelector(({ search }) => search.searchQuery);
  const advancedSearchOptions = useAppSelector(({ search }) => search.advancedSearchOptions);
  const [centre, setCentre] = useState(destination);
  const [canReload, setCanReload] = useState(false);
  const [isReloading, setIsReloading] = useState(false);

  function loadMapList(coordinate: Place) {
    setCentre(coordinate);
    setCanReload(false);
    const search = { criteria, searchQuery, advancedSearchOptions, locale, currency };
    return dispatch(getMapList({ ...search, limit: STAYS_AT_ONCE, coordinate, radius: getSearchRadius(zoom) }));
  }

  const loadDestination = useEffectEvent(() => {
    loadMapList(destination);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new search starts at its destination.
  useEffect(() => loadDestination(), [criteria]);

  const loadAgain = useEffectEvent(() => {
    loadMapList(centre);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these changes what the same place offers.
  useEffect(() => loadAgain(), [searchQuery, locale, currency, isLoggedIn]);

  const reloadTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(reloadTimer.current), []);

  function reload() {
    setIsReloading(true);
    clearTimeout(reloadTimer.current);
    reloadTimer.current = setTimeout(async () => {
      await loadMapList(centre);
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
