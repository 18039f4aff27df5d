const TEXT_FIELD =
  'textarea, [contenteditable="true"], input:not([type="checkbox"], [type="radio"], [type="button"], [type="range"], [type="submit"], [type="file"], [type="date"])';

const isTextField = (target: EventTarget | null) => target instanceof Element && target.matches(TEXT_FIELD);

// Browsers tell nothing of their keyboard but the room it takes, and a desktop one takes none.
const getHeight = () => Math.max(1, Math.round(window.innerHeight - (window.visualViewport?.height ?? 0)));

export const keyboard: typeof import('./keyboard').keyboard = {
  subscribe({ onShow, onHide }) {
    const onFocusIn = (event: FocusEvent) => {
      if (isTextField(event.target)) onShow?.(getHeight());
    };
    const onFocusOut = (event: FocusEvent) => {
      // From field to field the keyboard stays.
      if (isTextField(event.target) && !isTextField(event.relatedTarget)) onHide?.();
    };
    document.addEventListener('focusin', onFocusIn);
    document.addEventListener('focusout', onFocusOut);
    return () => {
      document.removeEventListener('focusin', onFocusIn);
      document.removeEventListener('focusout', onFocusOut);
    };
  },
  dismiss() {
    const field = document.activeElement;
    if (isTextField(field)) (field as HTMLElement).blur();
  },
};
