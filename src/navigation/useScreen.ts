import { CommonActions, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { isBookingOpen, navigate, navigationRef } from './navigate';
import { wayTo } from './openRoutes';
import { ROUTE_NAME_MAP } from './routeNames';

/** The screen that a component is drawn in, as it is at the moment of each call. */
export interface OwnScreen {
  /** Closes this screen and no other, also under a cover. Does nothing once it is gone. */
  close(): void;
  isOpen(): boolean;
  isInFront(): boolean;
  /**
   * Before a late answer navigates or speaks: `if (!(await screen.whenInFront())) return;`. Waits while the screen is
   * covered, and gives false once it is closed.
   */
  whenInFront(): Promise<boolean>;
}

export function useScreen(): OwnScreen {
  const navigation = useNavigation();
  const { key } = useRoute();

  const isInFront = () => navigation.isFocused();
  // A new navigator joins the root's state only after its first screen's effects have run.
  const isOpen = () => isInFront() || wayTo(key).length > 0;

  return {
    isInFront,
    isOpen,
    close: () => (isInFront() ? navigation.goBack() : closeCovered(key)),
    whenInFront: () =>
      new Promise((resolve) => {
        const stopListening = navigationRef.addListener('state', look);
        function look() {
          if (isOpen() && !isInFront()) return;
          stopListening();
          resolve(isInFront());
        }
        look();
      }),
  };
}

/** A stack's only screen takes the stack with it. A tab stays. */
function closeCovered(key: string) {
  const place = wayTo(key).findLast(({ navigator }) => navigator.routes.length > 1);
  if (place?.navigator.type !== 'stack') return;
  const routes = place.navigator.routes.filter((route) => route.key !== place.key);
  navigationRef.dispatch({
    ...CommonActions.reset({ ...place.navigator, routes, index: routes.length - 1 }),
    target: place.navigator.key,
  });
}

/** Leads from this screen home, or to the screen below where the way home would close an open booking. */
export function useWayHome(): () => void {
  const screen = useScreen();
  return () => {
    if (isBookingOpen()) screen.close();
    else navigate(ROUTE_NAME_MAP.INDEX);
  };
}

/**
 * Acts once on each new `cause`, such as a query's failure, as soon as this screen is in front. What was held back under
 * a cover follows on the return; what was done is not done again.
 */
export function useWhenInFront<Cause>(cause: Cause | false | null | undefined, act: (cause: Cause) => void): void {
  const isFocused = useIsFocused();
  const answered = useRef<Cause>(undefined);
  const answer = useEffectEvent(act);
  useEffect(() => {
    if (cause === false || cause === null || cause === undefined) {
      answered.current = undefined;
    } else if (isFocused && cause !== answered.current) {
      answered.current = cause;
      answer(cause);
    }
  }, [cause, isFocused]);
}
