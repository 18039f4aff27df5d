/** Stands in for an action that nobody has given. */
export const doNothing = () => undefined;
