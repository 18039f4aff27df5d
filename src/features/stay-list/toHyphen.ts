/** The key that the search index makes of a name: "Old Harbour" gives "old-harbour". */
export const toHyphen = (text: string) => text.replaceAll('-', '_').replaceAll(' ', '-').toLowerCase();
