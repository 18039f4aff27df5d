const COLORS = ['#6CCFEB', '#FFD752', '#58CC75', '#055885', '#FF9B70'] as const;

/** The colour behind a member's picture: always the same one for the same name. */
export function getColorFromString(name: string): string {
  let hash = 0;
  for (let index = 0; index < name.length; index += 1) {
    hash = name.charCodeAt(index) + shift(hash) - hash;
  }
  return COLORS[Math.abs(hash) % COLORS.length]!;
}

// An odd way to shift by two: the digits in base 2 are read as a decimal number, and past what a double holds exactly
// only the first ones count. It decides which colour every member has, so it must stay as it is.
function shift(hash: number): number {
  return Number.parseInt(String(Number(hash.toString(2)) * 100), 2);
}
