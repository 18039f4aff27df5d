import AsyncStorage from '@react-native-async-storage/async-storage';

/** Text items that survive restarts. Anyone with the device can read them: no secrets. */
export const plainStorage = {
  getItem: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  setItem: (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text),
  removeItem: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};
