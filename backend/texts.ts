/*
 * Merges the app's message tables into one and looks up a text in it by key and locale.
 */
import { activity } from '../src/core/locale/messages/activity.ts';
import { alert } from '../src/core/locale/messages/alert.ts';
import { check } from '../src/core/locale/messages/check.ts';
import { common } from '../src/core/locale/messages/common.ts';
import { member } from '../src/core/locale/messages/member.ts';
import { menu } from '../src/core/locale/messages/menu.ts';
import { order } from '../src/core/locale/messages/order.ts';
import { other } from '../src/core/locale/messages/other.ts';
import { success } from '../src/core/locale/messages/success.ts';
import { view } from '../src/core/locale/messages/view.ts';
import type { Locale } from './basics.ts';
import { LOCALES } from './locales.ts';

/**
 * If two tables share a key, the later one wins.
 */
const TEXTS = {
  ...activity,
  ...alert,
  ...check,
  ...common,
  ...member,
  ...menu,
  ...order,
  ...other,
  ...success,
  ...view,
};

export type TextKey = keyof typeof TEXTS;

/** The web site speaks in the app's own words. */
export function say(key: TextKey, locale: Locale): string {
  // A message holds its texts in the order of `LOCALES`, so the locale's place there picks the
  // text. A new locale needs its text at the same place in each message.
  return TEXTS[key][LOCALES.indexOf(locale)]!;
}
