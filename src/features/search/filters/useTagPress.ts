/*
 * Gives a handler that logs a tap on a tag and puts the changed set of active tags into the search
 * criteria.
 */
import { useRef } from 'react';

import { ZuRivivere } from '@/core/tracking';
import type { Tag } from '@/data/http';
import { store, useAppDispatch } from '@/data/store';
import { setCriteriaByTemp } from '@/data/store/search';
import { describeTagClick, toggleTag } from './propertyTags';

const REST_MS = 300;

/** Switches a tag of the search on or off; taps in quick succession count as one. */
export function useTagPress(): (tag: Tag) => void {
  const dispatch = useAppDispatch();
  const lastPress = useRef(0);

  return (tag) => {
    // Only a tap that counts restarts the wait: of taps at 0, 200 and 400 ms, the first and the
    // third go through. The wait is shared by all tags.
    if (Date.now() - lastPress.current < REST_MS) return;
    lastPress.current = Date.now();
    // Read at the tap, so the handler works on the current criteria without subscribing to them.
    const { criteria, bnbList } = store.getState().search;
    const { activeTags, isAdded } = toggleTag(criteria.activeTagByCode, tag);
    ZuRivivere.logEvent('List_Click_Tagging_Button', describeTagClick(criteria, bnbList, tag, isAdded));
    dispatch(setCriteriaByTemp({ ...criteria, activeTagByCode: activeTags }));
  };
}
