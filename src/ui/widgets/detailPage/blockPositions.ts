import type { HostInstance, LayoutChangeEvent } from 'react-native';

import { getLaidOutView } from '@/platform/laidOutView';
import type { BlockPosition } from './scrollspyHandler';

/**
 * Remembers the blocks of a page and measures them when they are asked for: one that grows moves all those below it.
 */
export function createBlockPositions() {
  const blocks = new Map<string, HostInstance>();
  let pageTop: HostInstance | null = null;

  return {
    /** The first view of the scroll content. */
    setPageTop: (view: HostInstance | null) => {
      pageTop = view;
    },
    /** Gives the layout handler of a block. */
    register: (key: string) => (event: LayoutChangeEvent) => {
      blocks.set(key, getLaidOutView(event));
    },
    /** The blocks that are drawn, from the top of the page to its end. */
    getAll: (): BlockPosition[] => {
      if (!pageTop) return [];
      const start = pageTop.getBoundingClientRect().top;
      return [...blocks]
        .filter(([, view]) => view.isConnected)
        .map(([key, view]) => {
          const { top, height } = view.getBoundingClientRect();
          return { key, top: top - start, bottom: top - start + height };
        })
        .sort((one, other) => one.top - other.top);
    },
  };
}
