// Some requests carry a credential in their address, and addresses end up in error texts and request trails.
// The second form is an address inside another one's query.
const PLAIN = /([?&](?:\w*token|pay-auth)=)[^&#\s"'<>)]+/gi;
const ENCODED = /((?:%3F|%26)(?:\w*token|pay-auth)%3D)(?:(?!%26|%23)[^&#\s"'<>)])+/gi;

const cleanText = (text: string) => text.replace(PLAIN, '$1removed').replace(ENCODED, '$1removed');

/** A copy of the value in which no address shows a token. */
export function removeSecrets<Value>(value: Value): Value {
  const copies = new Map<object, unknown>();
  const clean = (part: unknown): unknown => {
    if (typeof part === 'string') return cleanText(part);
    if (typeof part !== 'object' || part === null) return part;
    const known = copies.get(part);
    if (known) return known;
    if (part instanceof Error) {
      const error = Object.create(Object.getPrototypeOf(part), Object.getOwnPropertyDescriptors(part)) as Error;
      copies.set(part, error);
      Object.defineProperty(error, 'message', { value: cleanText(part.message), configurable: true, writable: true });
      if (part.stack) {
        Object.defineProperty(error, 'stack', { value: cleanText(part.stack), configurable: true, writable: true });
      }
      return error;
    }
    if (Array.isArray(part)) {
      const list: unknown[] = [];
      copies.set(part, list);
      for (const entry of part) list.push(clean(entry));
      return list;
    }
    if (Object.getPrototypeOf(part) !== Object.prototype) return part;
    const record: Record<string, unknown> = {};
    copies.set(part, record);
    for (const [name, entry] of Object.entries(part)) record[name] = clean(entry);
    return record;
  };
  return clean(value) as Value;
}
