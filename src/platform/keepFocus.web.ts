const listeners = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

export const keepFocus: typeof import('./keepFocus').keepFocus = listeners as object;
