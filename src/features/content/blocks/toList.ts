/** Editors may leave a list out, or write something else in its place. */
export const toList = <Entry>(value: Entry[] | null | undefined): Entry[] => (Array.isArray(value) ? value : []);
