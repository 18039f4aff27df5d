import { deleteFromStorage, getDataFromStorage, OV_MEMBER_TOKEN, saveToStorage } from '@/core/config';
import { plainStorage } from '@/platform/plainStorage';
import { readEnvConfig } from './envConfig';

jest.mock('expo-secure-store', () => {
  const items = new Map<string, string>();
  return {
    getItemAsync: async (key: string) => items.get(key) ?? null,
    deleteItemAsync: async (key: string) => void items.delete(key),
    setItemAsync: async (key: string, text: string) => {
      if (Buffer.byteLength(text) > 2048) throw new Error('Too long');
      items.set(key, text);
    },
  };
});

test('the settings come from the build, the debugging flag does not', () => {
  const envConfig = { ENV: 'x', CDN_URL: 'https://cdn.test', IS_SHOW_EVENT: false };
  expect(readEnvConfig({ environment: 'development', envConfig }, 'android').IS_SHOW_EVENT).toBe(true);
  expect(readEnvConfig({ environment: 'development', envConfig }, 'ios').IS_SHOW_EVENT).toBe(false);
  expect(readEnvConfig({ environment: 'staging', envConfig }, 'android').IS_SHOW_EVENT).toBe(false);
  expect(() => readEnvConfig({ environment: 'development' }, 'android')).toThrow('extra.envConfig');
  expect(() => readEnvConfig({ envConfig }, 'android')).toThrow('extra.environment');
});

test('a credential is never a plain item, and an old plain one moves', async () => {
  await plainStorage.setItem(OV_MEMBER_TOKEN, '{"memberToken":"old"}');
  expect(await getDataFromStorage(OV_MEMBER_TOKEN)).toEqual({ memberToken: 'old' });
  expect(await plainStorage.getItem(OV_MEMBER_TOKEN)).toBeNull();

  await saveToStorage(OV_MEMBER_TOKEN, { memberToken: 'new' });
  expect(await plainStorage.getItem(OV_MEMBER_TOKEN)).toBeNull();
  expect(await getDataFromStorage(OV_MEMBER_TOKEN)).toEqual({ memberToken: 'new' });

  await deleteFromStorage(OV_MEMBER_TOKEN);
  expect(await getDataFromStorage(OV_MEMBER_TOKEN)).toBeNull();
});

test('saved orders of any length come back whole', async () => {
  const order = { name: '海景房👍🏽'.repeat(2000) };
  await saveToStorage('PREV_STORE', order);
  expect(await getDataFromStorage('PREV_STORE')).toEqual(order);
  await saveToStorage('PREV_STORE', { name: 'short' });
  expect(await getDataFromStorage('PREV_STORE')).toEqual({ name: 'short' });
});

test('an unreadable item is no item, and a value without a text form is refused', async () => {
  await plainStorage.setItem('broken', '{');
  expect(await getDataFromStorage('broken')).toBeNull();
  const endless: Record<string, unknown> = {};
  endless.self = endless;
  await expect(saveToStorage('broken', endless)).rejects.toThrow();
  await saveToStorage('broken', undefined);
  expect(await getDataFromStorage('broken')).toBeNull();
});
