/** Two digits of a whole number: 5 gives "05". */
export const toDigit = (number: number): string => `00${Math.floor(number)}`.slice(-2);

const CHARACTERS: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'" };

/** Names come from the server escaped, some of them twice. */
export function htmlDecode(text: string | null | undefined): string {
  let decoded = text ?? '';
  for (let previous = ''; previous !== decoded; ) {
    previous = decoded;
    decoded = decoded.replace(/&(amp|lt|gt|quot|#39);/g, (_, name: string) => CHARACTERS[name] ?? '');
  }
  return decoded;
}

/** Whether the text holds a JSON record or list. */
export function isJSON(text: string): boolean {
  try {
    const value = JSON.parse(text);
    return typeof value === 'object' && value !== null;
  } catch {
    return false;
  }
}
