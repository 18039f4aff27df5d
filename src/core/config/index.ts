export * from './constants';
export * from './device';
export { type EnvConfig, envConfig } from './envConfig';
export { openInAppBrowser } from './openInAppBrowser';
export * from './safeArea';
export { deleteFromStorage, getDataFromStorage, saveToStorage } from './storage';
