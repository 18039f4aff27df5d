// Asked for while the app starts, so without the number formats that expo-localization tries out.
export const regionSettings: typeof import('./regionSettings').regionSettings = {
  getLanguages: () => [...navigator.languages],
  getTimeZone: () => Intl.DateTimeFormat().resolvedOptions().timeZone ?? 'UTC',
};
