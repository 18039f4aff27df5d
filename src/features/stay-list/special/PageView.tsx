import { useState } from 'react';

import { ZuRivivere } from '@/core/tracking';
import type { SpecialPageData } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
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
  const activeTab = getActiveTab(tabs, inputFilters);
  const activeFilters = getActiveFiltersFromTab(inputFilters, activeTab);

  function replaceFilters(filters: string[]) {
    handleFilters(filters);
    setRound(round + 1);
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
    <Page testID="special-page" stickyHeaderIndices={activeTab && [1]}>
      <TopKV
        title={data.mainTitle}
        description={data.mainDescription}
        background={data.bannerImageUrl}
        buttonOnPress={actionButtonUrlCountry && actionButtonUrlPropertyTags ? openStays : undefined}
      />
      {!!activeTab && (
        <Nav options={tabs} selected={activeTab.mainFilter.filterId} onChange={(tab) => replaceFilters([tab])} />
      )}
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
