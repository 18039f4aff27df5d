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
  },
  renderer: {
    checkbox: ({ checked }) => (checked ? '☑ ' : '☐ '),
  },
});

/** HTML for `HTMLRenderer`, which draws no tag that could do harm. */
export const markdownToHtml = (markdown: string | null | undefined): string =>
  marked.parse(markdown ?? '', { async: false }).replaceAll('\n</code></pre>', '</code></pre>');
