import { menu } from './messages/menu';

const messages = {
  ...menu,
};

/** Every key that has a text. */
export type MessageKey = keyof typeof messages;

/** One language's texts by key. A dot is part of the key: nothing is nested. */
export type Dictionary = Readonly<Record<string, string>>;

export function dictionary(language: 0 | 1 | 2 | 3): Dictionary {
  const texts: Record<string, string> = {};
  for (const [key, text] of Object.entries(messages)) texts[key] = text[language];
  return texts;
}
