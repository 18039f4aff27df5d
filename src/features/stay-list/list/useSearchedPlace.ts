import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { COUNTRY_LIST } from '@/core/utils';
import { type RootState, useAppDispatch, useAppSelector } from '@/data/store';
import { fetchKeywordByAlgolia, type SearchCriteria } from '@/data/store/search';
import { type ParamsOf, useScreen } from '@/navigation';

type ListParams = ParamsOf<'BnbList'>;

const isEmpty = (params: object) => Object.keys(params).length === 0;

/** Whether the search already stands where the route wants it. */
const toTagList = (tagString?: string) => (tagString ? tagString.split('_') : []);

export function getIsSyncedCriteria(
  criteria: Pick<SearchCriteria, 'identifier' | 'listType' | 'activeTagByCode'>,
  params: ListParams,
): boolean {
  if (isEmpty(params)) return true;
  if (params.identifier) return criteria.identifier === params.identifier;
  const wantedTags = toTagList(params.tagString);
  if (Object.keys(criteria.activeTagByCode).sort().join() !== wantedTags.sort().join()) return false;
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
  committed?: SearchCriteria | null;
}

/** Moves the search to the place that a link names. Answers whether it is there, so that the list may load. */
export function useSearchedPlace(params: ListParams): boolean {
  const dispatch = useAppDispatch();
  const screen = useScreen();
  const store = useStore<RootState>();
  const criteria = useAppSelector(({ search }) => search.criteria);
  // From then on the guest may search elsewhere, and the link has no more say.
  const [foundParams, setFoundParams] = useState<ListParams>();
  const lastLookUp = useRef<LookUp>(undefined);
  const isStillWanted = useEffectEvent(() => screen.isOpen() && !isEmpty(params));

  useEffect(() => {
    if (isEmpty(params)) return undefined;
    const place = toPlace(params);
    const key = JSON.stringify(place);
    const isStillThere = ({ committed }: LookUp) =>
      committed === undefined || committed === store.getState().search.criteria;
    // Some links arrive twice, first by their path alone and then with their marketing fields.
    if (lastLookUp.current?.key !== key || !isStillThere(lastLookUp.current)) {
      const isWanted = () => isStillWanted();
      const lookUp: LookUp = { key, isFound: dispatch(fetchKeywordByAlgolia({ ...place, isWanted })) };
      lookUp.isFound.then((isFound) => {
        lookUp.committed = isFound ? store.getState().search.criteria : null;
      });
      lastLookUp.current = lookUp;
    }

    let isCurrent = true;
    lastLookUp.current.isFound.then((isFound) => {
      if (isFound && isCurrent) setFoundParams(params);
    });
    return () => {
      isCurrent = false;
    };
  }, [params, dispatch, store]);

  return isEmpty(params) || foundParams === params || getIsSyncedCriteria(criteria, params);
}
