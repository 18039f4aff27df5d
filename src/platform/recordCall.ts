import { isProductionBuild } from './manifest';

interface RecordedCall {
  service: string;
  name: string;
  args: unknown[];
}

declare global {
  interface Window {
    orvane?: { calls: RecordedCall[] };
  }
}

// A copy, since callers go on using their records. What has no text form (a handler) is left out.
function copy(value: unknown): unknown {
  if (value instanceof Error) return { name: value.name, message: value.message };
  if (value === undefined || typeof value === 'function') return null;
  try {
    return JSON.parse(JSON.stringify(value));
  } catch {
    return String(value);
  }
}

/** For browser files only: notes a call to a service that exists on phones alone in `window.orvane.calls`. */
export function recordCall(service: string, name: string, args: unknown[] = []): void {
  if (isProductionBuild || typeof window === 'undefined') return;
  window.orvane ??= { calls: [] };
  window.orvane.calls.push({ service, name, args: args.map(copy) });
}
