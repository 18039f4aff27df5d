import { createContext, use } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { JourneyPageData, PromotionPageConfig } from '@/data/http';

/** What a journey page shares with its sections. */
type JourneyPage = {
  journey: JourneyPageData;
  promotion: PromotionPageConfig | undefined;
  selectedTab: string | undefined;
  selectedSubTab: string | null;
  footerHeight: number;
  setSelectedSubTab: (id: string) => void;
  handleTabPress: (id: string) => void;
  /** Gives the layout handler of a section, to which the tab of that id then leads. */
  handleOnLayout: (id: string | undefined) => (event: LayoutChangeEvent) => void;
  handleFooterHeight: (height: number) => void;
  handleSearchBarPress: () => void;
};

/** Empty around every other page, so its readers expect nothing of it. */
export const JourneyPageContext = createContext<Partial<JourneyPage>>({});

export const useJourneyContext = () => use(JourneyPageContext);
