// The browser's Back is the back key. A spare history entry above the app's own takes the press; it is laid
// again after each press that a listener took.
const SPARE = 'orvane:backKey';

const handlers: (() => boolean)[] = [];
let isListening = false;

const layTrap = () => window.history.pushState(SPARE, '');

// On a phone an open dialog gets the key before anyone else. The toolkit's own one closes on Escape here, and takes
// its role only once it has faded in.
function closeDialog(): boolean {
  if (!document.querySelector('[aria-modal="true"]')) return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}

function onPopState(): void {
  // Forward to the spare entry is no press of the back key.
  if (window.history.state === SPARE) return;
  const isTaken = closeDialog() || handlers.toReversed().some((handler) => handler());
  if (isTaken) layTrap();
  else window.history.back();
}

export const addBackKeyListener: typeof import('./backKey').addBackKeyListener = (handler) => {
  if (!isListening) {
    isListening = true;
    if (window.history.state !== SPARE) layTrap();
    window.addEventListener('popstate', onPopState);
  }
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
};
