/** An anonymous guest's name: only what follows the last blank stays readable, and nothing of a name without one. */
export function maskName(name: string): string {
  const kept = /\s\S*$/.exec(name)?.[0] ?? '';
  return '*'.repeat(name.length - kept.length) + kept;
}
