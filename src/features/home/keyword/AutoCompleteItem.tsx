import { useLocale } from '@/core/locale';
import type { DestinationItem } from '@/data/store/search';
import { ItemContent, ItemSub, Row, StyledIcon, Wrap } from '@/features/search/blocks/suggestionRow.styles';
import { getDestinationCity, getDestinationCountry, getLocaleSuffix } from '../destination';
import { Highlight } from './Highlight';

const ICONS: Record<string, string> = {
  city: 'map',
  area: 'map-marker',
  spot: 'building',
  subway: 'train',
  bnb: 'home',
};

type AutoCompleteItemProps = {
  autoCompleteItem: DestinationItem;
  /** The row's place in its section. */
  index?: number;
  onItemPress: (item: DestinationItem) => void;
};

/** One suggested destination. */
export function AutoCompleteItem({ autoCompleteItem: item, index = 0, onItemPress }: AutoCompleteItemProps) {
  const { locale } = useLocale();
  const nameHere = `${getLocaleSuffix(locale)}_name`;
  const city = item.type === 'city' ? '' : getDestinationCity(item, locale);

  return (
    <Wrap testID={`destination-option-${index + 1}`} accessibilityRole="button" onPress={() => onItemPress(item)}>
      <Row>
        <StyledIcon name={ICONS[item.type] ?? 'question-circle'} />
        <ItemContent>
          <Highlight attribute={item[nameHere] ? nameHere : 'en_us_name'} hit={item} />
          <ItemSub>
            {city ? `${city}, ${getDestinationCountry(item, locale)}` : getDestinationCountry(item, locale)}
          </ItemSub>
        </ItemContent>
      </Row>
    </Wrap>
  );
}
