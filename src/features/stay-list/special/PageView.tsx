import { useState } from 'react';
import { View } from 'react-native';

import { ZuRivivere } from '@/core/tracking';
import type { SpecialPageData } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { useStickyTabs } from '@/ui/useStickyTabs';
import { Filters } from './Filters';
import { Nav } from './Nav';
import { Page } from './PageView.styles';
import { Sections } from './Sections';
import { getActiveFiltersFromTab, getActiveTab, getShownSections } from './specialFilters';
import { TopKV } from './TopKV';

type PageViewProps = {
  data: SpecialPageData;
  /** Tabs and options that are chosen, by filter. */
  inputFilters: string[];
  handleFilters: (filters: string[]) => void;
};

export function PageView({ data, inputFilters, handleFilters }: PageViewProps) {
  // Editors may have left a list out.
  const tabs = data.tabs ?? [];
  const sections = data.sections ?? [];
  const { actionButtonUrlCountry, actionButtonUrlPropertyTags } = data;
  const [round, setRound] = useState(0);
  const { scrollView, scrollInputs, measureAbove, showFromTop } = useStickyTabs();
  const activeTab = getActiveTab(tabs, inputFilters);
  const activeFilters = getActiveFiltersFromTab(inputFilters, activeTab);

  function replaceFilters(filters: string[]) {
    handleFilters(filters);
    setRound(round + 1);
  }

  function openTab(tab: string) {
    replaceFilters([tab]);
    showFromTop();
  }

  function openStays() {
    ZuRivivere.logEvent('Special_Actionbutton');
    navigate(ROUTE_NAME_MAP.PROPERTY_PAGE, {
      title: data.mainTitle,
      countryCode: actionButtonUrlCountry,
      tagString: actionButtonUrlPropertyTags,
    });
  }

  return (
    <Page ref={scrollView} testID="special-page" stickyHeaderIndices={activeTab && [1]} {...scrollInputs}>
      <View onLayout={measureAbove}>
        <TopKV
          title={data.mainTitle}
          description={data.mainDescription}
          background={data.bannerImageUrl}
          buttonOnPress={actionButtonUrlCountry && actionButtonUrlPropertyTags ? openStays : undefined}
        />
      </View>
      {!!activeTab && <Nav options={tabs} selected={activeTab.mainFilter.filterId} onChange={openTab} />}
      {!!activeTab?.selectors && (
        <Filters
          filters={activeFilters}
          selectors={activeTab.selectors}
          onChange={(removed, added) =>
            replaceFilters([...activeFilters.filter((filter) => !removed.includes(filter)), ...added])
          }
        />
      )}
      {/* After each choice all sections begin anew, with their first pill and card. */}
      <Sections key={round} sections={getShownSections(sections, activeFilters, activeTab)} />
    </Page>
  );
}
