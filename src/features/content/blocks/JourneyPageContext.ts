import { createContext, use } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { JourneyPageData, PromotionPageConfig } from '@/data/http';

export type JourneySection = { id: string; top: number; bottom: number };

/** What a journey page shares with its sections. */
export type JourneyPage = {
  journey: JourneyPageData;
  promotion: PromotionPageConfig | undefined;
  selectedTab: string | undefined;
  selectedSubTab: string | null;
  /** Where the sections stand in the page, from the top. */
  sectionList: JourneySection[];
  isScrolling: boolean;
  footerHeight: number;
  /** Changes when positions must be measured anew: put it into the keys of measured items. */
  triggerRerender: number;
  setSelectedSubTab: (id: string) => void;
  handleTabPress: (id: string) => void;
  handleOnLayout: (id: string) => (event: LayoutChangeEvent) => void;
  handleFooterHeight: (height: number) => void;
  handleTriggerRerender: () => void;
  handleSearchBarPress: () => void;
};

/** Empty around every other page, so its readers expect nothing of it. */
export const JourneyPageContext = createContext<Partial<JourneyPage>>({});

export const useJourneyContext = () => use(JourneyPageContext);
