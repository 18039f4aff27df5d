/*
 * Shows one of three searches and, in the Chinese locale, the tabs that switch between them. Only
 * the active search is mounted, so the edited cruise and group criteria are held here and handed
 * down with their change functions; kept inside a search, they would be lost on a switch. The stay
 * search gets no props and is the one chosen at the start.
 */
import { useState } from 'react';

import { ICON_TYPE } from '@/core/config';
import { LOCALE_ZH_TW, type MessageKey, useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { useGroupCriteriaStore } from '@/data/store/useGroupCriteriaStore';
import { CruiseSearch } from '@/features/search/blocks/CruiseSearch';
import { GroupSearch, hasGroupPlace } from '@/features/search/blocks/GroupSearch';
import { SEARCH_TYPE, type SearchType } from '@/features/search/blocks/searchBarType';
import { useEditableCopy } from '@/features/search/blocks/useEditableCopy';
import { colors } from '@/ui/tokens';
import {
  SearchBarWrapper,
  SearchContent,
  SearchWrapper,
  StyledBadge,
  StyledIcon,
  TabItem,
  TabText,
  TabWrapper,
  TextWrapper,
} from './Search.styles';
import { StaySearch } from './StaySearch';

/**
 * Drawn from left to right in this order. Each `type` needs its own branch below the tabs, or
 * choosing it would leave the space for the search empty.
 */
const TABS: { type: SearchType; icon: string; label: MessageKey; isNew?: boolean }[] = [
  { type: SEARCH_TYPE.BNB, icon: 'single-room', label: 'index_search_tab_bnb' },
  { type: SEARCH_TYPE.CRUISE, icon: 'cruise', label: 'burger_cruise', isNew: true },
  { type: SEARCH_TYPE.GROUP, icon: 'flight-hotel', label: 'index_search_tab_git' },
];

/** The way into every search. Only the Chinese app also searches for cruises and group tours. */
export function Search() {
  const { t, locale } = useLocale();
  const [active, setActive] = useState<SearchType>(SEARCH_TYPE.BNB);
  // Kept here, so that a choice outlives a look at another tab.
  const [group, changeGroup] = useEditableCopy(useGroupCriteriaStore((state) => state.criteria));
  // Both copies are made whatever the tab or locale, because React needs the same hooks in the
  // same order on each render.
  const [cruise, changeCruise] = useEditableCopy(useCruiseCriteriaStore((state) => state.criteria));
  // Decides the frame as well as the tabs: with them, the search sits in a card 120 points high,
  // of which the tabs take 56 and the search the other 64. Without them there is no card.
  const hasTabs = locale === LOCALE_ZH_TW;

  // Switches the tab, then logs an event for the group tab alone, and only while `hasGroupPlace`
  // is false for the edited group criteria. Pressing that tab again while it is open logs again
  // under the same condition.
  function choose(type: SearchType) {
    setActive(type);
    if (type === SEARCH_TYPE.GROUP && !hasGroupPlace(group)) ZuRivivere.logEvent(TRACKING_EVENT.CLICK_INDEX_SEARCH_GIT);
  }

  return (
    <SearchWrapper>
      <SearchContent $isCard={hasTabs}>
        {hasTabs && (
          <TabWrapper role="tablist">
            {TABS.map(({ type, icon, label, isNew = false }) => {
              // One flag sets the colours, the underline and `aria-selected`, so what is seen and
              // what is read out agree.
              const isActive = type === active;
              return (
                <TabItem
                  key={type}
                  testID={`home-search-tab-${type}`}
                  role="tab"
                  aria-selected={isActive}
                  onPress={() => choose(type)}
                  $isActive={isActive}
                >
                  <StyledIcon
                    type={ICON_TYPE.FACILITY}
                    name={icon}
                    color={isActive ? colors.primary[5] : colors.neutral[7]}
                  />
                  <TextWrapper>
                    <TabText $isActive={isActive}>{t(label)}</TabText>
                    {!!isNew && <StyledBadge level="danger" content={t('new_red_dot')} />}
                  </TextWrapper>
                </TabItem>
              );
            })}
          </TabWrapper>
        )}
        <SearchBarWrapper $isCard={hasTabs}>
          {active === SEARCH_TYPE.BNB && <StaySearch />}
          {active === SEARCH_TYPE.CRUISE && <CruiseSearch criteria={cruise} onChange={changeCruise} />}
          {active === SEARCH_TYPE.GROUP && <GroupSearch criteria={group} onChange={changeGroup} />}
        </SearchBarWrapper>
      </SearchContent>
    </SearchWrapper>
  );
}
