import { type EnvConfig, envConfig } from '../config/envConfig';
import type { Messages } from './Messages';
import { activity } from './messages/activity';
import { alert } from './messages/alert';
import { check } from './messages/check';
import { choose } from './messages/choose';
import { common } from './messages/common';
import { cruise } from './messages/cruise';
import { deleted } from './messages/deleted';
import { git } from './messages/git';
import { global } from './messages/global';
import { home } from './messages/home';
import { list } from './messages/list';
import { login } from './messages/login';
import { map } from './messages/map';
import { member } from './messages/member';
import { menu } from './messages/menu';
import { notification } from './messages/notification';
import { order } from './messages/order';
import { other } from './messages/other';
import { payment } from './messages/payment';
import { preCheck } from './messages/pre-check';
import { privacy } from './messages/privacy';
import { search } from './messages/search';
import { searchbar } from './messages/searchbar';
import { station } from './messages/station';
import { success } from './messages/success';
import { term } from './messages/term';
import { ticket } from './messages/ticket';
import { view } from './messages/view';

/** By the first word of their keys. A file is loaded when the first of its texts is shown. */
const FILES = {
  activity: () => activity,
  alert: () => alert,
  check: () => check,
  choose: () => choose,
  common: () => common,
  cruise: () => cruise,
  deleted: () => deleted,
  git: () => git,
  global: () => global,
  index: () => home,
  list: () => list,
  login: () => login,
  map: () => map,
  member: () => member,
  menu: () => menu,
  notification: () => notification,
  order: () => order,
  payment: () => payment,
  'pre-check': () => preCheck,
  privacy: () => privacy,
  search: () => search,
  searchbar: () => searchbar,
  station: () => station,
  success: () => success,
  term: () => term,
  ticket: () => ticket,
  view: () => view,
};

type Word = keyof typeof FILES;

/** Every key that has a text. */
export type MessageKey = { [word in Word]: keyof ReturnType<(typeof FILES)[word]> }[Word] | keyof typeof other;

/** One language's texts by key. A dot is part of the key: nothing is nested. */
export type Dictionary = Readonly<Record<string, string>>;

/** A placeholder in capitals, such as %{PRIVACY_URL}, names a setting, so no screen has to pass it. */
function fillInSettings(text: string): string {
  return text.replace(/%\{([A-Z_]+)\}/g, (placeholder, name: keyof EnvConfig) =>
    String(envConfig[name] ?? placeholder),
  );
}

/** The place of a language in each message. */
export type Language = 0 | 1 | 2 | 3;

export function findText(key: string, language: Language): string | undefined {
  const word = key.match(/^(pre-check|[a-z]+)/)?.[0] ?? '';
  const messages: Messages = Object.hasOwn(FILES, word) ? FILES[word as Word]() : other;
  return Object.hasOwn(messages, key) ? fillInSettings(messages[key]![language]) : undefined;
}

const dictionaries: Dictionary[] = [];

/** All texts of a language. The app itself looks up one at a time. */
export function dictionary(language: Language): Dictionary {
  dictionaries[language] ??= Object.fromEntries(
    [...Object.values(FILES).map((load): Messages => load()), other]
      .flatMap((messages) => Object.entries(messages))
      .map(([key, text]) => [key, fillInSettings(text[language])]),
  );
  return dictionaries[language];
}
