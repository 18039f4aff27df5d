/** 1 when version `a` is the later one, -1 when `b` is, 0 when neither; false unless both are texts. */
export function versionCompare(a: unknown, b: unknown): 1 | 0 | -1 | false {
  if (typeof a !== 'string' || typeof b !== 'string') return false;
  const first = a.split('.');
  const second = b.split('.');
  for (let index = 0; index < Math.max(first.length, second.length); index++) {
    // A part without digits is not a number, and no comparison with it holds.
    const x = Number.parseInt(first[index] || '0', 10);
    const y = Number.parseInt(second[index] || '0', 10);
    if (x > y) return 1;
    if (x < y) return -1;
  }
  return 0;
}
