/*
 * Lets the guest set a price range, hot filters and groups of tags, then apply or reset them. The
 * state is split in two: query holds the codes chosen in each group, chosenPrice the ends of the
 * price range, and the two are joined only on applying. The slider reads its numbers once, so a
 * changed key is what makes it start anew.
 */
import { Fragment, useState } from 'react';

import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { getOption } from '@/core/utils';
import { getSearchActions, selectSearch, useAppDispatch, useAppSelector } from '@/data/store';
import type { SearchQuery } from '@/data/store/search';
import { ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { useOwnWidth } from '@/ui/widgets/useOwnWidth';
import { BottomBar, Divider, Page, Screen } from '../blocks/filterScreen.styles';
import { TagSelector } from '../blocks/TagSelector';
import { CheckboxItem } from '../filters/CheckboxItem';
import { getPriceBounds } from '../filters/filterCount';
import { type FilterGroup, getFilterGroups, withLocale } from '../filters/filterGroups';
import { Slider } from '../filters/Slider';
import { HotFilters, PriceLabel, PriceLabels, Section, SectionTitle } from './AdvancedSearch.styles';

/**
 * Adds this screen's params to the shared RouteParams type, so that useRouteParams knows them.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    AdvancedSearch: {
      fromProperty?: boolean;
      /** Given by the map and not read. */
      fromMap?: boolean;
    };
  }
}

/** Filters are tried on a copy; only "apply" searches with them. */
export function AdvancedSearch() {
  const { fromProperty = false } = useRouteParams(ROUTE_NAME_MAP.ADVANCED_SEARCH);
  const { t, tServer, currency, formatMoney } = useLocale();
  const screen = useScreen();
  const { width, onLayout } = useOwnWidth();
  const dispatch = useAppDispatch();
  // The same fromProperty flag picks the search read here and the actions used on applying; the
  // two must go together, or one search would be shown and another changed.
  const { criteria, searchQuery, advancedSearchOptions } = useAppSelector(selectSearch(fromProperty));
  const bounds = getPriceBounds(criteria, advancedSearchOptions);

  // Copied on the first render only: later changes to the stored query don't reach what is being
  // tried here.
  const [query, setQuery] = useState(searchQuery);
  // An end that the guest leaves at its bound is no choice: the bounds may still be those of another currency.
  const [chosenPrice, setChosenPrice] = useState<{ start?: number; end?: number }>({
    start: searchQuery.sliderMin,
    end: searchQuery.sliderMax,
  });
  // For display, an end without a choice falls back to its bound, and so does 0.
  const price = { start: chosenPrice.start || bounds.min, end: chosenPrice.end || bounds.max };
  const [resetCount, setResetCount] = useState(0);
  // Other bounds take a new slider. One that goes while a thumb is held never tells that it was let go.
  const sliderKey = `${resetCount} ${bounds.max}`;
  // Holds the key of the slider being dragged, not just a yes or no: once that slider is replaced,
  // the keys differ and the page scrolls again.
  const [heldSlider, setHeldSlider] = useState('');

  function handleSlide({ start, end }: typeof price, isHeld: boolean) {
    // With bounds of 150 and 6000, a range of 300 to 6000 is kept as a start of 300 and no end.
    setChosenPrice({ start: start > bounds.min ? start : undefined, end: end < bounds.max ? end : undefined });
    setHeldSlider(isHeld ? sliderKey : '');
  }

  function handleHotFilterPress(code: string, id: string | undefined, isTicked: boolean) {
    // The code is taken out first and then added if ticked, so it can't stand in the list twice.
    const others = query.common.filter((common) => common !== code);
    setQuery({ ...query, common: isTicked ? [...others, code] : others });
    ZuRivivere.logEvent('list_click_advance_common', { group: isTicked ? id : `${id}_none` });
  }

  function handleTagSelectorChange(groupId: string, tagId: string, codes: string[], isAdded: boolean) {
    // The selector is named after its group, so the id it hands back is the key in the query. The
    // codes are the whole new choice and replace the old one.
    setQuery({ ...query, [groupId]: codes });
    ZuRivivere.logEvent(`list_click_advance_${groupId}`, { group: isAdded ? tagId : `${tagId}_none` });
  }

  function handleReset() {
    const emptyGroups = Object.fromEntries(advancedSearchOptions.map((group) => [group.id, []]));
    // What was chosen in groups that only an earlier place offered goes too.
    const { minPrice, maxPrice } = searchQuery;
    // Built from scratch instead of spreading query. The list for common has to be there even if
    // no such group is offered, as the hot filters call filter and includes on it.
    setQuery({ minPrice, maxPrice, common: [], ...emptyGroups });
    setChosenPrice({});
    // Emptying the chosen price doesn't move the thumbs by itself; the new count changes the
    // slider's key and mounts one at the bounds.
    setResetCount(resetCount + 1);
    ZuRivivere.logEvent('list_click_reset_advance_search');
  }

  const [handleSubmit] = useDeed(() => {
    // Takes chosenPrice and not price, so an end left at its bound is stored as undefined and not
    // as a fixed amount. The event below logs price, with the bounds filled in.
    const applied: SearchQuery = { ...query, sliderMin: chosenPrice.start, sliderMax: chosenPrice.end };
    dispatch(getSearchActions(fromProperty).setSearchQuery(applied));
    ZuRivivere.logEvent('list_click_confirm_advance_search', {
      currency,
      price_range_lowest: price.start,
      price_range_highest: price.end,
    });
    screen.close();
  });

  function titleOf(group: FilterGroup): string {
    // A group that the query has no entry for counts as 0 and gets no number after its title.
    const count = query[group.id]?.length ?? 0;
    return `${tServer(group.key)}${count > 0 ? `(${count})` : ''}`;
  }

  // A narrowed range counts as one filter, whether one end was moved or both.
  const isPriceNarrowed = price.start !== bounds.min || price.end !== bounds.max;
  const priceTitle = t('list.filter.price_range') + (isPriceNarrowed ? '(1)' : '');
  // At the upper bound a plus sign follows the amount, since no upper limit is then chosen.
  const highestPrice = formatMoney(price.end) + (price.end >= bounds.max ? '+' : '');
  const hotFilters = getOption(advancedSearchOptions, 'common');
  return (
    <Screen onLayout={onLayout}>
      <Page scrollEnabled={heldSlider !== sliderKey}>
        <Section>
          <SectionTitle>{priceTitle}</SectionTitle>
          <PriceLabels>
            <PriceLabel testID="price-from">{formatMoney(Math.max(1, price.start))}</PriceLabel>
            <PriceLabel testID="price-to">{highestPrice}</PriceLabel>
          </PriceLabels>
          <Slider
            key={sliderKey}
            sliderWidth={width - 56}
            min={bounds.min}
            max={bounds.max}
            step={bounds.step}
            defaultStartValue={price.start}
            defaultEndValue={price.end}
            onValueChange={(range) => handleSlide(range, true)}
            onValueChangeDone={(range) => handleSlide(range, false)}
          />
        </Section>
        <Divider />
        {!!hotFilters && (
          <>
            <HotFilters>
              {hotFilters.items.map(({ id, code, key, description }) => (
                <CheckboxItem
                  key={code}
                  name={code}
                  id={String(id)}
                  label={tServer(key)}
                  subLabel={tServer(description)}
                  checked={query.common.includes(code)}
                  onPress={handleHotFilterPress}
                />
              ))}
            </HotFilters>
            <Divider />
          </>
        )}
        {getFilterGroups(advancedSearchOptions).map((group, index) => (
          <Fragment key={group.id}>
            {index > 0 && <Divider />}
            <Section testID={`filter-group-${group.id}`}>
              <SectionTitle>{titleOf(group)}</SectionTitle>
              <TagSelector
                name={group.id}
                value={query[group.id]}
                options={withLocale(group.items, tServer)}
                onChange={handleTagSelectorChange}
              />
            </Section>
          </Fragment>
        ))}
      </Page>
      <BottomBar>
        <Button type="outline" testID="filter-reset-btn" onPress={handleReset}>
          {t('list.filter.button.reset_filter')}
        </Button>
        <Button testID="filter-apply-btn" onPress={handleSubmit}>
          {t('list.filter.button.apply')}
        </Button>
      </BottomBar>
    </Screen>
  );
}
