import { useEffect, useRef, useState } from 'react';
import { FlatList, type FlatListInstance } from 'react-native';

import type { SpecialSection } from '@/data/http';
import { CardFilter } from '@/features/product/blocks/list/CardFilter';
import { openEditorLink } from '@/features/product/blocks/openEditorLink';
import { ROUTE_NAME_MAP } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { Card } from './Card';
import { Description, FilterTitle, FilterWrap, Heading, row, SeeMoreWrap, Title, Wrapper } from './Section.styles';
import { getShownCards, getUsedCardFilters } from './specialFilters';

const PAGE_SIZE = 5;
const SCREENS_KEPT = 3;

/** A theme with a row of cards, and pills that choose among them. */
export function Section({ section, index }: { section: SpecialSection; index: number }) {
  const { title, description, cardFilterTitle, seeMoreLinks } = section;
  const cardFilter = section.cardFilter ?? [];
  const cards = section.cards ?? [];
  const [selected, setSelected] = useState(cardFilter[0]?.filterId);
  const cardRow = useRef<FlatListInstance>(null);
  const seeMore = seeMoreLinks?.find(({ tags }) => tags.some(({ filterId }) => filterId === selected));

  // biome-ignore lint/correctness/useExhaustiveDependencies: other cards are shown from the first.
  useEffect(() => cardRow.current?.scrollToOffset({ offset: 0, animated: true }), [selected]);

  return (
    <Wrapper testID={`special-section-${index}`} $isGrey={index % 2 === 0}>
      <Heading>
        <Title>{title}</Title>
        {!!description && <Description>{description}</Description>}
        {!!cardFilterTitle && <FilterTitle>{cardFilterTitle}</FilterTitle>}
      </Heading>
      {cardFilter.length > 0 && (
        <FilterWrap>
          <CardFilter
            filters={getUsedCardFilters(cardFilter, cards)}
            selected={selected ?? ''}
            onChange={setSelected}
          />
        </FilterWrap>
      )}
      <FlatList
        ref={cardRow}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={row}
        data={getShownCards(cards, selected)}
        keyExtractor={(_, place) => String(place)}
        renderItem={({ item, index: place }) => <Card card={item} index={place} />}
        initialNumToRender={PAGE_SIZE}
        maxToRenderPerBatch={PAGE_SIZE}
        windowSize={SCREENS_KEPT}
        removeClippedSubviews
      />
      {!!seeMore && (
        <SeeMoreWrap>
          <Button
            type="flat"
            isFluid
            onPress={() => openEditorLink(seeMore.link, { nextPage: ROUTE_NAME_MAP.SPECIAL })}
          >
            {seeMore.title}
          </Button>
        </SeeMoreWrap>
      )}
    </Wrapper>
  );
}
