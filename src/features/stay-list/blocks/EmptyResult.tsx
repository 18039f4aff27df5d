/*
 * Offers ways out of a search without results, working on the same stored search that the list
 * uses. Removing a chip changes the query in the store, the date button opens the picker, and a
 * spot button starts a keyword search for another place. Staged criteria are cleared when the page
 * goes away, unless a picker on top still needs them.
 */
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { COUNTRY_LIST } from '@/core/utils';
import { getPriceRange } from '@/data/builders/searchQueries';
import type { StaySearchResult } from '@/data/http';
import { getSearchActions, type RootState, selectSearch, useAppDispatch, useAppSelector } from '@/data/store';
import { navigate, ROUTE_NAME_MAP, useScreen } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { Chip } from '@/ui/widgets/Chip';
import {
  type FilterChoice,
  getFilterChoices,
  getSpotSuggestions,
  hasPriceWish,
  removeChoice,
} from '../emptyResultChoices';
import { toHyphen } from '../toHyphen';
import { Chips, Page, SubTitle, Text, Title } from './EmptyResult.styles';

type EmptyResultProps = {
  /** The answer that brought no stays. */
  bnbList: Partial<StaySearchResult>;
  /**
   * Chooses which stored search is read and which actions change it, so both must get the same
   * flag.
   */
  isFromProperty?: boolean;
};

/** Stands in place of the list when a search finds nothing, with ways out: fewer filters, other dates, another place. */
export function EmptyResult({ bnbList, isFromProperty = false }: EmptyResultProps) {
  const { t, tServer, formatMoney, formatDate } = useLocale();
  const screen = useScreen();
  // The store itself is needed because moveTo must read the state at a later moment than the
  // render.
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { criteria, searchQuery } = useAppSelector(selectSearch(isFromProperty));
  const actions = getSearchActions(isFromProperty);

  const choices = getFilterChoices(bnbList.advancedSearchOptions, searchQuery);
  const priceRange = getPriceRange(criteria, bnbList.advancedSearchOptions);
  const [lowest, highest] = priceRange;
  // A slider end that was never set falls back to the end of the range, so the chip can show two
  // prices.
  const { sliderMin = lowest, sliderMax = highest } = searchQuery;
  const isPriceLimited = hasPriceWish(searchQuery, priceRange);
  // The plus sign marks an open top. In a range from 0 to 15000, an upper end of 15000 gets a
  // plus, while 8000 does not.
  const prices = [formatMoney(sliderMin), formatMoney(sliderMax)].join(' ~ ') + (sliderMax === highest ? '+' : '');
  const spots = getSpotSuggestions(bnbList);

  // As an effect event it sees the latest screen, dispatch and actions, although the effect that
  // calls it has no dependencies.
  const clearStaged = useEffectEvent(() => {
    // What a picker above has staged is still to be searched for.
    if (screen.isInFront() || !screen.isOpen()) dispatch(actions.clearTempCriteria());
  });
  // The empty list makes the cleanup run on unmount only. With dependencies it could clear staged
  // criteria while the page is still shown.
  useEffect(() => () => clearStaged(), []);

  // Removals in the property search are not logged.
  const reportRemoval = (filter: string) => {
    if (!isFromProperty) ZuRivivere.logEvent(`Noresult_list_click_advanced_search_${filter}`);
  };

  // The chip carries its group and item, from which removeChoice derives the next query. The group
  // then names the logged event.
  function removeFilter(choice: FilterChoice) {
    dispatch(actions.setSearchQuery(removeChoice(searchQuery, choice)));
    reportRemoval(choice.groupId);
  }

  // The price limit is not among the choices, so it has its own action and a fixed name in the
  // log.
  function removePriceLimit() {
    dispatch(actions.clearPriceRange());
    reportRemoval('price_range');
  }

  // The flag travels along so that the picker works on the same search as this page.
  function changeDates() {
    navigate(ROUTE_NAME_MAP.SEARCH_STACK, {
      screen: ROUTE_NAME_MAP.DATE_PICKER,
      params: { fromProperty: isFromProperty },
    });
    ZuRivivere.logEvent('Noresult_search_change_condition', { group: 'date' });
  }

  function moveTo(spot: { enName: string }) {
    // The country id is undefined when no entry matches the code, and a missing city name becomes
    // an empty string before hyphens are put in. A property search takes its active tag along;
    // otherwise no criteria are passed.
    dispatch(
      actions.fetchKeywordByAlgolia({
        type: 'spot',
        identifier: toHyphen(spot.enName),
        countryId: COUNTRY_LIST.find(({ code }) => code === criteria.countryCode)?.countryId,
        cityIdentifier: toHyphen(bnbList.locationInfo?.city?.defaultName ?? ''),
        criteria: isFromProperty ? { activeTagByCode: criteria.activeTagByCode } : {},
        tagList: [],
        // Compares the search of the render in which the button was pressed with the one stored
        // when this is called. If another place was chosen in between, the identifiers differ and
        // the answer is no longer wanted; the same holds once the screen is closed.
        isWanted: () => {
          // Who only sorts meanwhile has not searched for anything else.
          const { identifier, criteriaHash } = selectSearch(isFromProperty)(store.getState()).criteria;
          return screen.isOpen() && identifier === criteria.identifier && criteriaHash === criteria.criteriaHash;
        },
      }),
    );
  }

  // The filter section appears if there is a price limit or at least one choice, the spot section
  // only if there are suggestions. Chip keys join group and code, so equal codes in different
  // groups don't clash.
  return (
    <Page testID="empty-result">
      <Title>{t('list.listing.tile')}</Title>
      <Text>{t('list.listing.sold_out')}</Text>
      {(isPriceLimited || choices.length > 0) && (
        <>
          <SubTitle>{t('list.listing_noresult.advanced_search.title')}</SubTitle>
          <Chips>
            {isPriceLimited && <Chip testID="chip-price_range" text={prices} onDelete={removePriceLimit} />}
            {choices.map((choice) => (
              <Chip
                key={`${choice.groupId}-${choice.item.code}`}
                testID={`chip-${choice.groupId}-${choice.item.code}`}
                text={choice.item.key ? tServer(choice.item.key) : (choice.item.name ?? '')}
                onDelete={() => removeFilter(choice)}
              />
            ))}
          </Chips>
        </>
      )}
      <SubTitle>{t('list.listing_noresult.calendar.title')}</SubTitle>
      <Button type="outline" size="small" shape="pill" testID="change-dates" onPress={changeDates}>
        {t('list.listing_noresult.calendar.button')}
      </Button>
      {spots.length > 0 && (
        <>
          <SubTitle>
            {t('list.listing_noresult.locationChange.title', {
              checkInDate: formatDate(criteria.checkinDate, 'MM/DD (dd)'),
              checkOutDate: formatDate(criteria.checkoutDate, 'MM/DD (dd)'),
            })}
          </SubTitle>
          <Text>{t('list.listing_noresult.locationChange.description')}</Text>
          {spots.map((spot) => (
            <Button
              key={spot.name}
              type="outline"
              size="small"
              shape="pill"
              testID={`spot-${toHyphen(spot.enName)}`}
              onPress={() => moveTo(spot)}
            >
              {spot.name}
            </Button>
          ))}
        </>
      )}
    </Page>
  );
}
