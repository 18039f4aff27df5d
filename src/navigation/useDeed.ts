import { useRef, useState } from 'react';

import { useScreen } from './useScreen';

/**
 * What a press sets going, once: `const [save, isSaving] = useDeed(async () => …)`. No press counts from the first one
 * until the deed's promise has ended, nor while the screen is covered or closed, as it is after a deed that led on.
 */
export function useDeed<Inputs extends unknown[]>(
  deed: (...inputs: Inputs) => unknown,
): [run: (...inputs: Inputs) => Promise<void>, isRunning: boolean] {
  const screen = useScreen();
  // The state comes only with the next drawing, and a second press may come before it.
  const isTaken = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  async function run(...inputs: Inputs) {
    if (isTaken.current || !screen.isInFront()) return;
    isTaken.current = true;
    setIsRunning(true);
    await new Promise((resolve) => resolve(deed(...inputs))).finally(() => {
      isTaken.current = false;
      setIsRunning(false);
    });
  }

  return [run, isRunning];
}
