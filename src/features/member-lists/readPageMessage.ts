export type PageMessage = { type?: unknown; message?: unknown; prompt?: unknown };

/** What the review form tells the app: a JSON record, or texts between "@" of which the first is the type. */
export function readPageMessage(text: string): PageMessage | null {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : null;
  } catch {
    return { type: text.split('@')[0] };
  }
}
