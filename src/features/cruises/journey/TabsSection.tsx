import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
import { Tabs } from '@/features/home/blocks/Tabs';
import { colors } from '@/ui/tokens';

/** The sections of the page by name. */
export function TabsSection() {
  const { journey, selectedTab, triggerRerender, handleTabPress } = useJourneyContext();
  return (
    <Tabs
      value={selectedTab}
      options={journey?.tabs?.map(({ id, name }) => ({ value: id, label: name }))}
      triggerRerender={triggerRerender}
      style={{ backgroundColor: colors.neutral[0] }}
      onPress={handleTabPress}
    />
  );
}
