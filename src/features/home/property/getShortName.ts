/** The last of the names that a place is written with: "Gangnam, Seoul" is "Seoul". */
export function getShortName(text: string): string {
  const names = text.split(',');
  const last = names.at(-1)!;
  return names[0] || names[1] ? last.trimStart() || text : text;
}
