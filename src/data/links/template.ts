const KINDS = { text: '[^/]*', some: '[^/]+', digits: '\\d+' };

/**
 * Address templates: {name} stands for the text between two slashes, {name:some} for one that isn't empty,
 * {name:digits} for a number, {} for any text that isn't needed, and [ ] for a part that may be missing.
 */
export function compileTemplate(template: string): RegExp {
  return new RegExp(
    template.replace(/\{(\w*)(?::(\w+))?\}|[[\].]/g, (token, name: string | undefined, kind = 'text') => {
      if (token === '[') return '(?:';
      if (token === ']') return ')?';
      if (token === '.') return '\\.';
      const pattern = KINDS[kind as keyof typeof KINDS];
      return name ? `(?<${name}>${pattern})` : pattern;
    }),
  );
}
