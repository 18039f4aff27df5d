import { useIsFocused, useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactElement, type ReactNode, Suspense, use, useEffect } from 'react';

import { isIOS } from '@/core/config';
import { ROUTE_NAME_MAP } from '@/navigation';
import { ScreenGuard } from './ScreenGuard';

const SEE_THROUGH = new Set<string>([
  ROUTE_NAME_MAP.POPOVER,
  ROUTE_NAME_MAP.PHOTO_PREVIEW,
  ROUTE_NAME_MAP.YOUTUBE_MODAL,
  ROUTE_NAME_MAP.MARKDOWN_MODAL_SHEET,
  ROUTE_NAME_MAP.THSR_VIEW_UPSELLING,
]);

const NEVER_FROZEN = new Set<string>([
  // It follows the choices that a picker above it stages.
  ROUTE_NAME_MAP.PROPERTY_PAGE,
  // An iPhone throws away what a frozen screen has drawn, and a map drawn anew has no pins and is back at its start.
  ...(isIOS ? [ROUTE_NAME_MAP.MAP_LIST, ROUTE_NAME_MAP.BNB, ROUTE_NAME_MAP.BNB_MAP] : []),
]);

type ScreenLayout = { children: ReactElement; options: NativeStackNavigationOptions };

/** A stack's `screenLayout`: screens deep in the stack stop drawing until the guest is on the way back to them. */
export const freezeCovered = ({ children, options }: ScreenLayout) => (
  <FreezeCovered>
    {options.gestureEnabled === false && <StackWithoutSwipe />}
    {options.statusBarHidden === true && <AppWithoutStatusBar />}
    <ScreenGuard>{children}</ScreenGuard>
  </FreezeCovered>
);

function FreezeCovered({ children }: { children: ReactNode }) {
  const { key, name } = useRoute();
  // The top screen doesn't count: while it slides in, or is swiped away, the one below it shows.
  const isCovered = useNavigationState(({ routes }) =>
    routes.slice(routes.findIndex((route) => route.key === key) + 1, -1).some((route) => !SEE_THROUGH.has(route.name)),
  );
  // Where two screens close at once, this one comes to the front as it thaws. Thawed a moment later, its parts would
  // never hear that they are in front.
  const isFocused = useIsFocused();
  return (
    <Suspense>
      <Frozen isFrozen={isCovered && !isFocused && !NEVER_FROZEN.has(name)}>{children}</Frozen>
    </Suspense>
  );
}

/** iOS offers a swipe that a screen refuses to the stack around it, which would close this whole stack at once. */
function StackWithoutSwipe() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const stack = navigation.getParent();
    stack?.setOptions({ gestureEnabled: false });
    return () => stack?.setOptions({ gestureEnabled: true });
  }, [isFocused, navigation]);
  return null;
}

/** While a see-through screen shows, iOS asks the outermost navigator whether to hide the status bar. */
function AppWithoutStatusBar() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const app = navigation.getParent()?.getParent();
    app?.setOptions({ statusBarHidden: true });
    return () => app?.setOptions({ statusBarHidden: false });
  }, [isFocused, navigation]);
  return null;
}

// The library react-freeze throws the promise itself, which keeps React busy for ever once two screens are frozen.
const never = new Promise<never>(() => undefined);

function Frozen({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) {
  if (isFrozen) use(never);
  return children;
}
