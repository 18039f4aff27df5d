import { useJourneyContext } from '@/features/content/blocks/JourneyPageContext';
import { colors } from '@/ui/tokens';
import { Tabs } from '@/ui/widgets/Tabs';

/** The sections of the page by name. */
export function TabsSection() {
  const { journey, selectedTab, handleTabPress } = useJourneyContext();
  return (
    <Tabs
      value={selectedTab}
      options={journey?.tabs?.map(({ id, name }) => ({ value: id, label: name }))}
      style={{ backgroundColor: colors.neutral[0] }}
      onPress={handleTabPress}
    />
  );
}
