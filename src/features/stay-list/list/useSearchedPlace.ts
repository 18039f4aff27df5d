import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { COUNTRY_LIST } from '@/core/utils';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store';
import { fetchKeywordByAlgolia, type SearchCriteria, type SearchState } from '@/data/store/search';
import { type ParamsOf, useScreen } from '@/navigation';
import { useIsConnected } from '@/platform/reachability';

type ListParams = ParamsOf<'BnbList'>;

const isEmpty = (params: object) => Object.keys(params).length === 0;

const toTagList = (tagString?: string) => (tagString ? tagString.split('_') : []);

/** Whether the search already stands where the route wants it. */
export function getIsSyncedCriteria(
  criteria: Pick<SearchCriteria, 'identifier' | 'listType' | 'activeTagByCode'>,
  params: ListParams,
): boolean {
  if (isEmpty(params)) return true;
  const wantedTags = toTagList(params.tagString);
  if (Object.keys(criteria.activeTagByCode).sort().join() !== wantedTags.sort().join()) return false;
  if (params.identifier) return criteria.identifier === params.identifier;
  return !!params.type && criteria.listType === params.type;
}

const toPlace = ({ identifier = '', type = '', countryCode, cityIdentifier = '', tagString }: ListParams) => ({
  identifier,
  type,
  countryId: COUNTRY_LIST.find(({ code }) => code === countryCode?.toLowerCase())?.countryId,
  cityIdentifier,
  tagList: toTagList(tagString),
  criteria: {},
});

interface LookUp {
  key: string;
  isFound: Promise<boolean>;
  /** The search as the look-up left it; null when there is no such place. */
  committed?: SearchState['stayCriteria'] | null;
}

/**
 * Moves the search to the place that a link names. Tells whether it is there, so that the list may load, or whether no
 * such place could be found.
 */
export function useSearchedPlace(params: ListParams): { isInPlace: boolean; isNowhere: boolean } {
  const dispatch = useAppDispatch();
  const screen = useScreen();
  const store = useStore<RootState>();
  const criteria = useAppSelector(({ search }) => search.criteria);
  const isConnected = useIsConnected();
  const [ended, setEnded] = useState<{ params: ListParams; isInPlace: boolean }>();
  // From then on the guest may search elsewhere, and the link has no more say.
  const hasArrived = ended?.params === params && ended.isInPlace;
  const lastLookUp = useRef<LookUp>(undefined);
  const isStillWanted = useEffectEvent(() => screen.isOpen() && !isEmpty(params));
  const isDone = useEffectEvent(() => isEmpty(params) || hasArrived);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what failed without a network is looked up again with it.
  useEffect(() => {
    if (isDone()) return undefined;
    const place = toPlace(params);
    const key = JSON.stringify(place);
    const isStillThere = ({ committed }: LookUp) =>
      committed === undefined || committed === store.getState().search.stayCriteria;
    // Some links arrive twice, first by their path alone and then with their marketing fields.
    if (lastLookUp.current?.key !== key || !isStillThere(lastLookUp.current)) {
      const isWanted = () => isStillWanted();
      const lookUp: LookUp = { key, isFound: dispatch(fetchKeywordByAlgolia({ ...place, isWanted })) };
      lookUp.isFound.then((isFound) => {
        lookUp.committed = isFound ? store.getState().search.stayCriteria : null;
      });
      lastLookUp.current = lookUp;
    }

    let isCurrent = true;
    setEnded(undefined);
    lastLookUp.current.isFound.then((isFound) => {
      const isInPlace = isFound || getIsSyncedCriteria(store.getState().search.criteria, params);
      if (isCurrent) setEnded({ params, isInPlace });
    });
    return () => {
      isCurrent = false;
    };
  }, [params, isConnected, dispatch, store]);

  const isInPlace = hasArrived || getIsSyncedCriteria(criteria, params);
  return { isInPlace, isNowhere: !isInPlace && ended?.params === params };
}
