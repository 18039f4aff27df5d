import { setStringAsync } from 'expo-clipboard';

export const clipboard = {
  copy: (text: string): Promise<boolean> => setStringAsync(text).catch(() => false),
};
