import { type RefObject, useEffect, useRef, useState } from 'react';
import { FlatList, type HostInstance, type ScrollViewInstance } from 'react-native';

import type { CurationSectionData } from '@/data/http';
import { toList } from '@/features/content/blocks/toList';
import { ButtonSelector } from '@/ui/widgets/ButtonSelector';
import { CruiseCard } from './CruiseCard';
import { cardRow, Description, SectionWrapper, TabsContainer, Title } from './CurationSections.styles';

type CurationSectionsProps = {
  sections: readonly CurationSectionData[];
  /** The page's own scroll view. */
  scrollViewRef: RefObject<ScrollViewInstance | null>;
  /** The section to scroll to, and the tab to open there. */
  segment?: string | null;
  tab?: string | null;
};

/** The page slides in and is laid out before it can scroll to a section. */
const LAYOUT_MS = 300;
const SPACE_ABOVE = 20;
const MAX_TABS_WITHOUT_ARROWS = 3;

/** The offers that editors have chosen, by theme. */
export function CurationSections({ sections, scrollViewRef, segment, tab }: CurationSectionsProps) {
  const views = useRef(new Map<string | undefined, HostInstance | null>());

  useEffect(() => {
    if (!segment) return undefined;
    const timer = setTimeout(() => {
      const section = views.current.get(segment)?.getBoundingClientRect();
      const page = scrollViewRef.current?.getInnerViewRef()?.getBoundingClientRect();
      if (!section || !page) return;
      scrollViewRef.current?.scrollTo({ y: Math.max(0, section.top - page.top - SPACE_ABOVE), animated: true });
    }, LAYOUT_MS);
    return () => clearTimeout(timer);
  }, [segment, scrollViewRef]);

  return sections.map((section, index) => (
    <SectionWrapper
      key={`${section.secId}-${index}`}
      testID={`curation-${section.secId}`}
      collapsable={false}
      ref={(view) => {
        views.current.set(section.secId, view);
      }}
    >
      <Section section={section} wantedTab={segment === section.secId ? tab : undefined} />
    </SectionWrapper>
  ));
}

function Section({ section, wantedTab }: { section: CurationSectionData; wantedTab?: string | null }) {
  const { name, description } = section;
  const tabs = toList(section.tabs);
  const wanted = tabs.find(({ tabId }) => wantedTab && tabId === wantedTab)?.tabId;
  const [choice, setChoice] = useState({ wanted, selected: wanted ?? tabs[0]?.tabId });
  if (choice.wanted !== wanted) setChoice({ wanted, selected: wanted ?? choice.selected });

  const [firstTab] = tabs;
  const isPlain = tabs.length === 1 && !firstTab?.name;
  const shownTab = isPlain ? firstTab : tabs.find(({ tabId }) => tabId === choice.selected);
  const cards = shownTab?.cards ?? [];

  return (
    <>
      {!!name && <Title>{name}</Title>}
      {!!description && <Description>{description}</Description>}
      {tabs.length > 0 && !isPlain && (
        <TabsContainer>
          <ButtonSelector
            value={choice.selected}
            options={tabs.map(({ tabId = '', name: label = '' }) => ({ label, value: tabId }))}
            showControlButtons={tabs.length > MAX_TABS_WITHOUT_ARROWS}
            onChange={(selected) => setChoice({ wanted, selected })}
          />
        </TabsContainer>
      )}
      {cards.length > 0 && (
        <FlatList
          // Another tab's cards begin at the left again.
          key={choice.selected}
          horizontal
          showsHorizontalScrollIndicator={false}
          initialNumToRender={3}
          maxToRenderPerBatch={3}
          windowSize={3}
          removeClippedSubviews
          contentContainerStyle={cardRow}
          data={cards}
          keyExtractor={({ title }, index) => `card-${title}-${index}`}
          renderItem={({ item }) => <CruiseCard card={item} />}
        />
      )}
    </>
  );
}
