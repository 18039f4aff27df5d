// A covered screen has no size in a browser, so the list in it measures itself anew.
export const losesPlaceWhenHidden: typeof import('./hiddenLists').losesPlaceWhenHidden = true;
