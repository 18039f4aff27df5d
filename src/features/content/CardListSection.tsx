/*
 * Shows the cards of the selected main tab, narrowed by a sub tab where there are any. The sub tab
 * comes from the guest's press, else from the route, else it is the first one shown. That
 * selection decides the cards, the highlighted tab and the names in the tracking events. Pressing
 * a card opens a journey inside the app or hands its link on.
 */
import { useState } from 'react';

import { ZuRivivere } from '@/core/tracking';
import type { PromotionCard as Card, PromotionPageConfig } from '@/data/http';
import { navigate, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { openLink } from './blocks/openLink';
import { reportPromotion } from './blocks/promotionTracking';
import { PromotionCard } from './PromotionCard';
import { Cards, SubTabs } from './screens/Package.styles';
import { TabList } from './TabList';

type SubTab = NonNullable<PromotionPageConfig['subTabs']>[number];

type CardListSectionProps = {
  subTabs: readonly SubTab[];
  cards: readonly Card[];
  selectedMainTab: { id: string; name: string } | undefined;
  gaEventKey: string;
  onSubTabChange: (subTab: SubTab) => void;
};

/** The offers of a main tab, by its sub tabs where it has some. */
export function CardListSection({ subTabs, cards, selectedMainTab, gaEventKey, onSubTabChange }: CardListSectionProps) {
  const { type = '', subTab: wanted } = useRouteParams(ROUTE_NAME_MAP.PACKAGE);
  // Undefined until a tab is pressed, which lets the route's wish or the first tab count.
  const [chosen, setChosen] = useState<SubTab>();
  const mainTabId = selectedMainTab?.id;

  // Tabs and cards are matched alike, through `parentTabIds`. An entry without that list belongs
  // nowhere, and an undefined id matches nothing.
  const isIn = ({ parentTabIds }: { parentTabIds?: string[] }, id: string | undefined) =>
    id !== undefined && (parentTabIds ?? []).includes(id);
  const shownTabs = subTabs.filter((tab) => isIn(tab, mainTabId));
  // The route's sub tab counts only if it belongs to this main tab.
  const firstTab = shownTabs.find(({ id }) => id === wanted) ?? shownTabs[0];
  const selected = chosen ?? firstTab;
  // With a sub tab selected, a card must name that tab as its parent; naming the main tab is
  // enough only where no sub tab is selected.
  const shownCards = cards.filter((card) => isIn(card, selected ? selected.id : mainTabId));

  function chooseTab(subTab: SubTab) {
    setChosen(subTab);
    onSubTabChange(subTab);
    ZuRivivere.logEvent(`Package_${gaEventKey}_ClickSubTab`, {
      group: { maintab_des: selectedMainTab?.name, subtab_des: subTab.name },
    });
    reportPromotion({ type, mainTab: mainTabId, subTab: subTab.id });
  }

  function openCard({ title, url }: Card) {
    ZuRivivere.logEvent(`Package_${gaEventKey}_View`, {
      group: { cruise_card_title: title, maintab_des: selectedMainTab?.name, subtab_des: selected?.name },
    });
    // "/journey/spring/?a=1" gives "spring". The slash after the name is required, so
    // "/journey/spring" goes to `openLink` instead. A card without a url is only logged.
    const journey = url?.match(/\/journey\/([^/?#]+)\//)?.[1];
    if (journey) {
      navigate(ROUTE_NAME_MAP.MAIN_STACK, { screen: ROUTE_NAME_MAP.JOURNEY, params: { type: journey, title } });
    } else if (url) {
      openLink(url);
    }
  }

  return (
    <>
      <SubTabs>
        <TabList list={shownTabs} activeId={selected?.id} onChange={chooseTab} />
      </SubTabs>
      <Cards>
        {shownCards.map((card, index) => (
          <PromotionCard
            key={`${selected?.id ?? mainTabId}-${index}`}
            testID={`package-card-${index}`}
            card={card}
            onPress={() => openCard(card)}
          />
        ))}
      </Cards>
    </>
  );
}
