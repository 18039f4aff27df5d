/*
 * Loads sections, then tabs, and hands the arranged result to the component, starting from an
 * empty list.
 */
import { useEffect, useState } from 'react';

import { arrangeSections, getIndexFeaturedSections, getIndexFeaturedTabs } from './featuredContent';

async function load() {
  const { data: sections } = await getIndexFeaturedSections();
  const { data: tabs } = await getIndexFeaturedTabs();
  // Tabs cannot be matched without both lists, so a missing one yields no content.
  return sections && tabs ? arrangeSections(sections, tabs) : [];
}

/** Asked for once, whenever the sliders appear. Without an answer there are none. */
export function useFeaturedContent() {
  const [content, setContent] = useState<Awaited<ReturnType<typeof load>>>([]);
  useEffect(() => {
    let isGone = false;
    load().then(
      (loaded) => {
        // An answer that arrives after unmounting is dropped.
        if (!isGone) setContent(loaded);
      },
      () => undefined,
    );
    return () => {
      isGone = true;
    };
  }, []);
  return content;
}
