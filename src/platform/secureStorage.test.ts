/*
 * Checks, with a map as the phone's store, that one refused read does not lose an item.
 */
import * as SecureStore from 'expo-secure-store';

import { secureStorage } from './secureStorage';

const mockItems = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: jest.fn(async (key) => mockItems.get(key) ?? null),
  setItemAsync: async (key: string, text: string) => void mockItems.set(key, text),
}));

test('a phone that refuses to read an item at first has not lost it', async () => {
  await secureStorage.setItem('token', 'abc');
  // Comes after `setItem`, which reads the key too and would use up the refusal. The second try
  // waits a real second.
  jest.mocked(SecureStore.getItemAsync).mockRejectedValueOnce(new Error('User interaction is not allowed.'));
  expect(await secureStorage.getItem('token')).toBe('abc');
});
