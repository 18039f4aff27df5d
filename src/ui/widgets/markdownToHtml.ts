import { Marked } from 'marked';

// The standard wants a space or punctuation beside the stars, which Chinese and Japanese sentences don't have.
const BOLD = /^\*\*(?![\s*])([\s\S]*?[^\s*])\*\*(?!\*)/;

const marked = new Marked({
  gfm: true,
  extensions: [
    {
      name: 'strong',
      level: 'inline',
      start: (source) => source.indexOf('**'),
      tokenizer(source) {
        const match = BOLD.exec(source);
        if (!match) return undefined;
        return { type: 'strong', raw: match[0], text: match[1], tokens: this.lexer.inlineTokens(match[1]!) };
      },
    },
  ],
  tokenizer: {
    // One tilde is a range, as in "10~20".
    del: (source) => (source.startsWith('~~') ? false : undefined),
    // A bare address stays text: in a Chinese sentence no blank tells where it ends.
    url: () => undefined,
  },
  renderer: {
    checkbox: ({ checked }) => (checked ? '☑ ' : '☐ '),
  },
});

const NUMBERED_ITEM = /^( *)(\d+[.)] )(.*)((?:\n+\1 {2}.*)+)/gm;

/** Editors nest a list by two blanks, where the standard wants as many as the number above it takes. */
function alignNestedLists(text: string): string {
  return text.replace(NUMBERED_ITEM, (_, indent: string, number: string, title: string, below: string) => {
    const isShallow = new RegExp(`^${indent} {2}([-*+]|\\d+[.)]) `, 'm').test(below);
    const missing = ' '.repeat(isShallow ? number.length - 2 : 0);
    return indent + number + title + alignNestedLists(below).replace(/^(?= )/gm, missing);
  });
}

/** HTML for `HTMLRenderer`, which draws no tag that could do harm. */
export const markdownToHtml = (markdown: string | null | undefined): string =>
  marked
    .parse(alignNestedLists((markdown ?? '').replaceAll('\r\n', '\n')), { async: false })
    .replaceAll('\n</code></pre>', '</code></pre>');
