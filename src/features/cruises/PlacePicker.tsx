/*
 * Offers places grouped by region, with a search box above them. The typed text is the only state:
 * it filters the groups, which are then flattened into one list of region headers and place rows,
 * and it also decides which extras appear. Choosing a place writes its name into the box and
 * passes the place to the caller.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';

import { GroupKeywordInput } from '@/features/search/blocks/GroupKeywordInput';
import { SearchScreen } from '@/features/search/blocks/suggestionList.styles';
import {
  EmptyResultSubTitle,
  EmptyResultTitle,
  EmptySearchWrapper,
  HighlightText,
  HintTitle,
  L1Text,
  L1Wrapper,
  LinkText,
  List,
  ListSub,
  ListTextWrapper,
  ListTitle,
  ListWrapper,
  StyledIcon,
  ToggleAllText,
} from './PlacePicker.styles';
import { filterPlaces, type Place, type PlaceGroup, splitByText } from './placeSearch';

type PlacePickerProps = {
  /** None while they are not known. */
  groups?: readonly PlaceGroup[];
  /** Stands for any place. */
  all: Place;
  /** Tells what narrows the choice, and lifts it. */
  limit?: { hint: string; text: string; link: string; onLift: () => void };
  empty: { title: string; text: string };
  onSelect: (place: Place) => void;
};

/**
 * Either a region header or a place; whether `place` is set decides which one is drawn.
 */
type Row = { key: string; region?: string; place?: Place; icon?: string };

/** Ports or routes by region, with a box that searches them. */
export function PlacePicker({ groups, all, limit, empty, onSelect }: PlacePickerProps) {
  const [text, setText] = useState('');
  // Unknown groups count as none here. The message for an empty result also checks `groups`, so it
  // doesn't appear before they are known.
  const found = filterPlaces(groups ?? [], text);
  // The group's index is part of each key, so a place listed in two regions gets two keys, such as
  // "0-12" and "1-12".
  const rows: Row[] = found.flatMap((group, index) => [
    { key: `region-${index}`, region: group.name },
    ...group.places.map((place) => ({ key: `${index}-${place.id}`, place, icon: 'map-marker' })),
  ]);
  // Whoever comes back after choosing "all" finds that name in the box, and the row it belongs to.
  const isAllShown = text === '' || text === all.name;

  // The chosen name replaces what was typed, so the list is filtered by that name from then on.
  function select(place: Place) {
    setText(place.name);
    onSelect(place);
  }

  // The line that lifts the limit shows only while the box is empty. The message for no matches
  // stays away whenever the row for any place is shown, since the list then has something to
  // choose.
  return (
    <SearchScreen>
      {!!limit && <HintTitle testID="place-hint">{limit.hint}</HintTitle>}
      <GroupKeywordInput inputValue={text} onInputChange={setText} />
      <FlashList
        testID="place-list"
        data={isAllShown ? [{ key: 'all', place: all, icon: 'map' }, ...rows] : rows}
        keyExtractor={({ key }) => key}
        getItemType={({ place }) => (place ? 'place' : 'region')}
        // Else the row for any place would come back above the upper edge.
        maintainVisibleContentPosition={{ disabled: true }}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="always"
        renderItem={({ item: { region, place, icon } }) =>
          place ? (
            <PlaceRow place={place} icon={icon} text={text} onPress={() => select(place)} />
          ) : (
            <L1Wrapper>
              <L1Text>{region}</L1Text>
            </L1Wrapper>
          )
        }
        ListFooterComponent={
          <>
            {!!limit && text === '' && (
              <ToggleAllText>
                {limit.text}
                <LinkText testID="place-lift-limit" onPress={limit.onLift}>
                  {limit.link}
                </LinkText>
              </ToggleAllText>
            )}
            {!isAllShown && !!groups && found.length === 0 && (
              <EmptySearchWrapper testID="place-empty">
                <EmptyResultTitle>{empty.title}</EmptyResultTitle>
                <EmptyResultSubTitle>{empty.text}</EmptyResultSubTitle>
              </EmptySearchWrapper>
            )}
          </>
        }
      />
    </SearchScreen>
  );
}

type PlaceRowProps = { place: Place; icon?: string; text: string; onPress: () => void };

/**
 * Needs the typed text as well as the place, to mark the matching part of the name.
 */
function PlaceRow({ place, icon, text, onPress }: PlaceRowProps) {
  return (
    <ListWrapper testID={`place-${place.id}`} onPress={onPress}>
      <List>
        <StyledIcon name={icon} />
        <ListTextWrapper>
          <ListTitle>{renderMatchedText(place.name, text)}</ListTitle>
          {!!place.country && <ListSub>{place.country}</ListSub>}
        </ListTextWrapper>
      </List>
    </ListWrapper>
  );
}

/**
 * Parts at odd positions are taken as the matches: "Kee", "lun", "g" puts only "lun" in bold. A
 * name that starts with its match therefore needs an empty part in front. The index is the key
 * because equal parts can recur within a name.
 */
const renderMatchedText = (name: string, typedText: string) =>
  splitByText(name, typedText).map((part, index) =>
    index % 2 === 1 ? <HighlightText key={index}>{part}</HighlightText> : part,
  );
