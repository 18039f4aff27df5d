// Screen readers choose their voice by it, and browsers the forms of Chinese characters.
export const setPageLanguage: typeof import('./pageLanguage').setPageLanguage = (tag) => {
  document.documentElement.lang = tag;
};
