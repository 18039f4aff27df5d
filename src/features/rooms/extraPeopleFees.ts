export type AgeFee = { from: number; to: number; fee: number };

/** The oldest guests first. */
export const sortByAge = (ageFees: readonly AgeFee[]) => [...ageFees].sort((a, b) => b.from - a.from);

/** A band from 20 to 20 stands for everybody of 20 and over. */
export function getAgeText({ from, to }: AgeFee): string {
  if (from !== to) return `${from} ~ ${to}`;
  return from === 20 ? '20+' : String(from);
}
