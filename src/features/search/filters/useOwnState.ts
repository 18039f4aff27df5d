import { useState } from 'react';

/** A state of one's own that takes over each new value the owner gives. */
export function useOwnState<Value>(value: Value) {
  const [own, setOwn] = useState(value);
  const [followed, setFollowed] = useState(value);
  if (value !== followed) {
    setFollowed(value);
    setOwn(value);
  }
  return [own, setOwn] as const;
}
