/*
 * Hands one ref to a flash message layer down the tree, so that distant components reach the same
 * layer. The provider creates the ref, and the hook returns it or throws when no provider stands
 * above.
 */
import { createContext, type ReactNode, type RefObject, use, useRef } from 'react';

import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';

const FlashMessageContext = createContext<RefObject<FlashMessageHandle | null> | null>(null);

/** Lets the sections of a step show notices on the step's own layer. */
export function FlashMessageProvider({ children }: { children: ReactNode }) {
  // The ref object stays the same across renders, and filling it renders no reader anew. Check
  // `current` at the moment of use, since it starts as null.
  const flashMessageRef = useRef<FlashMessageHandle>(null);
  return <FlashMessageContext value={flashMessageRef}>{children}</FlashMessageContext>;
}

export function useFlashMessage() {
  const flashMessageRef = use(FlashMessageContext);
  if (!flashMessageRef) throw new Error('useFlashMessage must be used within FlashMessageProvider');
  return { flashMessageRef };
}
