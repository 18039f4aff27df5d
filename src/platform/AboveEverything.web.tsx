import { createPortal } from 'react-dom';

// Modals hang on the page's body as well; at its end, and with a stacking order of its own, the content lies above.
export const AboveEverything: typeof import('./AboveEverything').AboveEverything = ({ children }) =>
  createPortal(children, document.body);
