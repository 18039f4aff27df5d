import { type EnvConfig, envConfig } from '../config/envConfig';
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

const messages = {
  ...activity,
  ...alert,
  ...check,
  ...choose,
  ...common,
  ...cruise,
  ...deleted,
  ...git,
  ...global,
  ...home,
  ...list,
  ...login,
  ...map,
  ...member,
  ...menu,
  ...notification,
  ...order,
  ...other,
  ...payment,
  ...preCheck,
  ...privacy,
  ...search,
  ...searchbar,
  ...station,
  ...success,
  ...term,
  ...ticket,
  ...view,
};

/** Every key that has a text. */
export type MessageKey = keyof typeof messages;

/** One language's texts by key. A dot is part of the key: nothing is nested. */
export type Dictionary = Readonly<Record<string, string>>;

/** A placeholder in capitals, such as %{PRIVACY_URL}, names a setting, so no screen has to pass it. */
function fillInSettings(text: string): string {
  return text.replace(/%\{([A-Z_]+)\}/g, (placeholder, name: keyof EnvConfig) =>
    String(envConfig[name] ?? placeholder),
  );
}

const dictionaries: Dictionary[] = [];

/** Made on first use: a run seldom shows more than one or two languages. */
export function dictionary(language: 0 | 1 | 2 | 3): Dictionary {
  dictionaries[language] ??= Object.fromEntries(
    Object.entries(messages).map(([key, text]) => [key, fillInSettings(text[language])]),
  );
  return dictionaries[language];
}
