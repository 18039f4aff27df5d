import { useState } from 'react';

/** A copy to change at will: it starts anew whenever the original is replaced. */
export function useEditableCopy<Values extends object>(original: Values) {
  const [state, setState] = useState({ original, copy: original });
  if (state.original !== original) setState({ original, copy: original });
  const change = (changes: Partial<Values>) => setState((now) => ({ ...now, copy: { ...now.copy, ...changes } }));
  return [state.copy, change] as const;
}
