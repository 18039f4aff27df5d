/*
 * Shows a scrolling strip of tags as chips, the active ones in front, and draws nothing when there
 * are no tags. Tags and active tags come from the store; a tap is only passed on to the owner, and
 * the strip changes once the store does.
 */
import { useState } from 'react';

import type { Tag } from '@/data/http';
import { useAppSelector } from '@/data/store';
import { Chip, ChipLabel, Strip } from './PropertyTagBar.styles';
import { sortTags } from './propertyTags';

type TagPress = (tag: Tag) => void;

/**
 * One shared array: a new one made in the selector would differ at each call and cause needless
 * renders.
 */
const NO_TAGS: Tag[] = [];

/** The kinds of stays that the list can be narrowed to with one tap. */
export function PropertyTagBar({ onTagPress }: { onTagPress: TagPress }) {
  const tags = useAppSelector((state) => state.search.tagList ?? NO_TAGS);
  const activeTags = useAppSelector((state) => state.search.criteria.activeTagByCode);
  if (tags.length === 0) return null;
  return (
    <Strip>
      {sortTags(tags, activeTags).map((tag) => (
        <PropertyTag key={tag.code} tag={tag} isSelected={tag.code in activeTags} onPress={() => onTagPress(tag)} />
      ))}
    </Strip>
  );
}

type PropertyTagProps = { tag: Tag; isSelected: boolean; onPress: () => void };

/**
 * A component of its own, so that each chip keeps its own pressed state.
 */
function PropertyTag({ tag, isSelected, onPress }: PropertyTagProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Chip
      testID={`property-tag-${tag.code}`}
      role="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      $isSelected={isSelected}
      $isPressed={isPressed}
    >
      <ChipLabel $isSelected={isSelected}>{tag.name}</ChipLabel>
    </Chip>
  );
}
