import { SectionList } from 'react-native';

import { useLocale } from '@/core/locale';
import type { DestinationItem } from '@/data/store/search';
import { ListArea, listStyle, SectionTitle } from '@/features/search/blocks/suggestionList.styles';
import { keyboard } from '@/platform/keyboard';
import { getDestinationName } from '../destination';
import { AutoCompleteItem } from './AutoCompleteItem';
import { SeeMoreFooter } from './SeeMoreFooter';
import { useSeeMore } from './useSeeMore';

export interface HitSection {
  /** The country's name. */
  key: string;
  data: DestinationItem[];
}

type SuggestHitListProps = {
  suggestHits: HitSection[];
  /** Told the name of the chosen destination. */
  setQuery: (text: string) => void;
  onItemPress: (item: DestinationItem) => void;
  paddingBottom?: number;
};

/** The destinations found for a typed text, by country. */
export function SuggestHitList({ suggestHits, setQuery, onItemPress, paddingBottom }: SuggestHitListProps) {
  const { locale } = useLocale();
  const { hasMore, listeners } = useSeeMore();

  function handlePress(item: DestinationItem) {
    keyboard.dismiss();
    setQuery(getDestinationName(item, locale));
    onItemPress(item);
  }

  return (
    <ListArea>
      <SectionList
        {...listeners}
        sections={suggestHits}
        keyExtractor={(item) => `${item.type}${item.objectID}`}
        renderSectionHeader={({ section }) => <SectionTitle>{section.key}</SectionTitle>}
        renderItem={({ item, index }) => (
          <AutoCompleteItem autoCompleteItem={item} index={index} onItemPress={handlePress} />
        )}
        style={listStyle}
        contentContainerStyle={{ paddingBottom }}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        // The hits are few, so all of them stand ready.
        initialNumToRender={30}
      />
      {!!hasMore && <SeeMoreFooter />}
    </ListArea>
  );
}
