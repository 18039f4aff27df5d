import { readdirSync, readFileSync } from 'node:fs';

import { readSettings } from '../../../config/readSettings';
import { dictionary } from '../locale/dictionaries';
import { envConfig } from './envConfig';

test('a setting that builds on another follows it into each environment', () => {
  expect(readSettings('production').SUPPORT_URL).toBe('https://www.orvane.test/hc/zh-tw/articles/refund-time');
  expect(readSettings('preview').SUPPORT_URL).toBe('https://preview-www.orvane.test/hc/zh-tw/articles/refund-time');
  expect(readSettings('preview').USIMSA_LINKS.IOS_INSTRUCTION).toMatch(/^https:\/\/preview-www\./);
});

test.each(['preview', 'production'])('%s has every setting that the types promise', (environment) => {
  expect(Object.keys(readSettings(environment)).sort()).toEqual(Object.keys(readSettings('development')).sort());
});

test('the three ways to write the service number name the same one', () => {
  const digits = (number: string) => number.replace(/^(\+886|0)|-/g, '');
  expect(digits(envConfig.CONTACT_TEL_INTL)).toBe(digits(envConfig.CONTACT_TEL_NUMBER));
  expect(digits(envConfig.CONTACT_TEL_SHOWN)).toBe(digits(envConfig.CONTACT_TEL_NUMBER));
});

test.each([0, 1, 2, 3] as const)('the texts of language %i get the settings that they name', (language) => {
  const texts = dictionary(language);
  expect(texts['privacy.section_content.contact_us']).toContain('[+886-2-0000-0000](tel:+886200000000)');
  expect(Object.keys(texts).filter((key) => /%\{[A-Z_]+\}/.test(texts[key]!))).toEqual([]);
});

test('no code and no text spells out an address or a number to call', () => {
  // The platform's files speak to their vendors at addresses that nobody can choose.
  const spelledOut = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/^platform|\.test\./.test(file))
    .flatMap((file) => readFileSync(`src/${file}`, 'utf8').split('\n'))
    .filter((line) => !/^\s*(\/\/|\/?\*)/.test(line) && /https?:\/\/(?!www\.w3\.org)\w|(mailto|tel):\+?\w/.test(line));
  expect(spelledOut).toEqual([]);
});
