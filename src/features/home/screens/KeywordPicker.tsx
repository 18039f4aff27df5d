import { useEffect, useRef, useState } from 'react';

import { useLocale } from '@/core/locale';
import { getSearchActions, selectSearch, useAppDispatch, useAppSelector } from '@/data/store';
import type { DestinationItem } from '@/data/store/search';
import { KeywordInput } from '@/features/search/blocks/KeywordInput';
import { openPropertyPage, openStay, openStays, type PropertyPageParams } from '@/features/search/blocks/openResults';
import { SearchScreen } from '@/features/search/blocks/suggestionList.styles';
import { navigate, ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { deviceInfo } from '@/platform/deviceInfo';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { commitDestination } from '../commitDestination';
import { getDestinationName } from '../destination';
import { BnbRegions } from '../keyword/BnbRegions';
import { groupByCountry } from '../keyword/groupByCountry';
import { SuggestHitList } from '../keyword/SuggestHitList';
import { useDestinationSearch } from '../keyword/useDestinationSearch';
import { NoResult, NoResultSub, NoResultTitle, SearchBoxWrap } from './KeywordPicker.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    KeywordPicker: PropertyPageParams & {
      title?: string;
      /** The first search: the dates are asked for next. */
      initial?: boolean;
      fromMap?: boolean;
      fromProperty?: boolean;
      /** Given by openers and not read. */
      from?: string;
    };
  }
}

const CLOSE_MS = 100;

/** Where to? By typing, or by region. */
export function KeywordPicker() {
  const params = useRouteParams(ROUTE_NAME_MAP.KEYWORD_PICKER);
  const screen = useScreen();
  const { initial = false, fromMap = false, fromProperty = false } = params;
  const { locale } = useLocale();
  const dispatch = useAppDispatch();
  const { criteria, tempCriteria } = useAppSelector(selectSearch(fromProperty));
  const [keyword, setKeyword] = useState(() => {
    const { autoCompleteItem } = tempCriteria.listType ? tempCriteria : criteria;
    return getDestinationName(autoCompleteItem, locale);
  });
  const [hasChosen, setHasChosen] = useState(false);
  // The search key waits for the index. Typing on, choosing a row or the key again make that answer needless.
  const awaitedHit = useRef<Promise<unknown>>(undefined);
  const search = useDestinationSearch({ initialQuery: keyword, hasStays: !fromMap });

  useEffect(() => {
    if (fromMap) dispatch(getSearchActions().clearTempCriteria());
    if (fromProperty) dispatch(getSearchActions(true).clearTempCriteria());
  }, [dispatch, fromMap, fromProperty]);

  const [choose] = useDeed((item: DestinationItem) => {
    awaitedHit.current = undefined;
    const destination = { ...item, lat: Number(item.lat) || 0, lng: Number(item.lng) || 0 };
    const name = getDestinationName(item, locale);
    dispatch(getSearchActions(fromProperty).setTempCriteriaAutoCompleteItem(destination));
    setKeyword(name);
    setHasChosen(true);
    // The pickers that follow in a first search carry the staged place on.
    if (initial) {
      navigate(ROUTE_NAME_MAP.DATE_PICKER, { initial });
      return;
    }
    dispatch(commitDestination(name, fromProperty));
    if (destination.type === 'bnb') openStay(destination, fromProperty);
    else if (!fromProperty) openStays(fromMap);
    else if (params.dismissModal) openPropertyPage(params);
    else setTimeout(screen.close, CLOSE_MS);
  });

  function handleInputChange(text: string) {
    awaitedHit.current = undefined;
    setKeyword(text);
  }

  async function handleSubmit(text: string) {
    if (!text) return;
    if (hasChosen) {
      setKeyword(text);
      screen.close();
      return;
    }
    const firstHit = search.findFirst().catch(() => undefined);
    awaitedHit.current = firstHit;
    const hit = await firstHit;
    if (hit && awaitedHit.current === firstHit) choose(hit);
  }

  return (
    <SearchScreen>
      <SearchBoxWrap>
        <KeywordInput
          value={keyword}
          query={search.query}
          setQuery={search.setQuery}
          onInputChange={handleInputChange}
          onInputSubmit={handleSubmit}
        />
      </SearchBoxWrap>
      {keyword === '' ? (
        <BnbRegions setQuery={search.setQuery} onPress={choose} />
      ) : (
        <HitList search={search} onItemPress={choose} />
      )}
    </SearchScreen>
  );
}

type HitListProps = {
  search: ReturnType<typeof useDestinationSearch>;
  onItemPress: (item: DestinationItem) => void;
};

function HitList({ search: { hits, isError, refetch, setQuery }, onItemPress }: HitListProps) {
  const { t, locale } = useLocale();
  if (isError) {
    return (
      <NoResultPage
        image={require('../../../../assets/images/error.png')}
        title={t('error_msg.title.unknown_error')}
        subtitle={t('error_msg.desc.return_to_the_correct_page')}
        onPress={refetch}
      />
    );
  }
  if (!hits) return null;
  if (hits.length === 0) {
    return (
      <NoResult testID="keyword-no-result">
        <NoResultTitle>{t('searchbar.insert_location_no')}</NoResultTitle>
        <NoResultSub>{t('searchbar.insert_location_no_tryother')}</NoResultSub>
      </NoResult>
    );
  }
  return (
    <SuggestHitList
      suggestHits={groupByCountry(hits, locale)}
      setQuery={setQuery}
      onItemPress={onItemPress}
      paddingBottom={deviceInfo.hasNotch ? 66 : 32}
    />
  );
}
