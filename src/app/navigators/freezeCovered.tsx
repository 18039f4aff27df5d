import { useNavigationState, useRoute } from '@react-navigation/native';
import { type ReactElement, type ReactNode, Suspense, use } from 'react';

import { ROUTE_NAME_MAP } from '@/navigation';
import { ScreenGuard } from './ScreenGuard';

const SEE_THROUGH = new Set<string>([
  ROUTE_NAME_MAP.POPOVER,
  ROUTE_NAME_MAP.PHOTO_PREVIEW,
  ROUTE_NAME_MAP.YOUTUBE_MODAL,
  ROUTE_NAME_MAP.MARKDOWN_MODAL_SHEET,
  ROUTE_NAME_MAP.THSR_VIEW_UPSELLING,
]);

/** A stack's `screenLayout`: screens deep in the stack stop drawing until the guest is on the way back to them. */
export const freezeCovered = ({ children }: { children: ReactElement }) => (
  <FreezeCovered>
    <ScreenGuard>{children}</ScreenGuard>
  </FreezeCovered>
);

function FreezeCovered({ children }: { children: ReactNode }) {
  const { key, name } = useRoute();
  // The top screen doesn't count: while it slides in, or is swiped away, the one below it shows.
  const isCovered = useNavigationState(({ routes }) =>
    routes.slice(routes.findIndex((route) => route.key === key) + 1, -1).some((route) => !SEE_THROUGH.has(route.name)),
  );
  // The property landing page follows the choices that a picker above it stages.
  return (
    <Suspense>
      <Frozen isFrozen={isCovered && name !== ROUTE_NAME_MAP.PROPERTY_PAGE}>{children}</Frozen>
    </Suspense>
  );
}

// The library react-freeze throws the promise itself, which keeps React busy for ever once two screens are frozen.
const never = new Promise<never>(() => undefined);

function Frozen({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) {
  if (isFrozen) use(never);
  return children;
}
