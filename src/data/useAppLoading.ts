import { useEffect } from 'react';

import { keysInFront, navigationRef, useRouteKey, wayTo } from '@/navigation';
import { store } from './store';
import { setAppLoading } from './store/app';

/** The app-wide loading overlay. It belongs to a screen: it shows while that one is in front, and ends with it. */
export interface AppLoading {
  raise(): void;
  lower(): void;
  /** Just before a `navigate`: raises it for the screen that opens, which lowers it when it is ready. */
  handOver(): void;
}

/** The keys of the routes that are loading. */
const owners = new Set<string>();
let stopListening: (() => void) | undefined;

function followRoutes() {
  for (const owner of owners) if (wayTo(owner).length === 0) owners.delete(owner);
  const isShown = keysInFront().some((key) => owners.has(key));
  if (isShown !== store.getState().app.showLoading) store.dispatch(setAppLoading(isShown));
}

// A moment later, when the press has opened its screen and a new navigator has joined the root's state.
async function change(step: () => void) {
  await Promise.resolve();
  step();
  followRoutes();
  stopListening?.();
  stopListening = owners.size > 0 ? navigationRef.addListener('state', followRoutes) : undefined;
}

const holds = (outer: string, inner: string) => wayTo(inner).some((place) => place.key === outer);

// A screen also speaks for the steps inside it, and for the stack that was opened with it.
function release(key: string) {
  for (const owner of owners) if (holds(key, owner) || holds(owner, key)) owners.delete(owner);
}

export function useAppLoading(): AppLoading {
  const key = useRouteKey();
  return {
    raise: () => void change(() => owners.add(key)),
    lower: () => void change(() => release(key)),
    handOver: () =>
      void change(() => {
        release(key);
        owners.add(keysInFront().at(-1) ?? key);
      }),
  };
}

/** The overlay shows while `isLoading`. As soon as that is false, one that was handed over to this screen ends too. */
export function useAppLoadingWhile(isLoading: boolean): void {
  const key = useRouteKey();
  useEffect(() => {
    change(() => (isLoading ? owners.add(key) : release(key)));
    return isLoading ? () => void change(() => owners.delete(key)) : undefined;
  }, [isLoading, key]);
}
