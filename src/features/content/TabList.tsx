/*
 * Draws a row of tabs that scrolls sideways and brings the active one into view. Each tab reports
 * its layout through measure, and useItemRow gives back the edges, the scroll functions and
 * whether a next button is needed. Once there are edges, an effect scrolls to the active tab.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { useItemRow } from '@/ui/widgets/useItemRow';
import { NextButton, TabItem, TabItemText, TabPlace, Wrapper } from './TabList.styles';

type TabListProps<Item> = {
  list?: readonly Item[];
  activeId?: string;
  onChange?: (item: Item) => void;
  /** A dark band over the full width instead of pills. */
  isBand?: boolean;
  testID?: string;
};

/** Tabs of a promotion page; those that don't fit are a press away. */
export function TabList<Item extends { id: string; name: string }>({
  list = [],
  activeId,
  onChange,
  isBand = false,
  testID,
}: TabListProps<Item>) {
  // In the order of list, so an index here is also the tab's place in the row.
  const ids = list.map(({ id }) => id);
  const { scrollView, edges, hasNext, showItem, showNext, scrollInputs, measure } = useItemRow(ids);

  // As an effect event it reads the latest ids and edges without making the effect depend on them.
  // An id that isn't in the list gives -1 and leaves the row where it is.
  const showActive = useEffectEvent(() => {
    const place = ids.indexOf(activeId ?? '');
    if (place !== -1 && edges.length > 0) showItem(place);
  });
  // Joined to a string, edges of 0, 80 and 170 become "0,80,170", so a new array with equal
  // numbers doesn't scroll the row again.
  const places = edges.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new choice is shown, and the old one where tabs change.
  useEffect(() => showActive(), [activeId, places]);

  return (
    <Wrapper testID={testID} $isBand={isBand}>
      <ScrollView ref={scrollView} role="tablist" {...scrollInputs}>
        {list.map((item) => {
          const isActive = item.id === activeId;
          return (
            <TabPlace key={item.id} $isBand={isBand} onLayout={measure(item.id)}>
              <TabItem
                testID={`promotion-tab-${item.id}`}
                role="tab"
                aria-selected={isActive}
                $isActive={isActive}
                $isBand={isBand}
                onPress={() => onChange?.(item)}
              >
                <TabItemText $isLight={isActive || isBand}>{item.name}</TabItemText>
              </TabItem>
            </TabPlace>
          );
        })}
      </ScrollView>
      {!!hasNext && (
        <NextButton testID="promotion-tab-next" role="button" $isBand={isBand} onPress={showNext}>
          <Icon name="chevron-right" size={24} gapWidth={0} color={colors.neutral[isBand ? 0 : 7]} />
        </NextButton>
      )}
    </Wrapper>
  );
}
