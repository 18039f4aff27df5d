import type { ApiError } from './apiError';

/**
 * Makes an id or a page name safe as one part of a request path. Ids also come from links, where "..%2Fx"
 * could turn a request into another one that carries the member's token, and where a query may still hang on.
 * A part that would climb out of its place fails like a page that does not exist.
 */
export function pathPart(value: string | number): string {
  const text = decodeOnce(String(value).split(/[?#]/, 1)[0] ?? '');
  if (text === '.' || text === '..') throw notFound();
  try {
    return encodeURIComponent(text);
  } catch {
    throw notFound();
  }
}

export function decodeOnce(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

function notFound(): ApiError {
  return Object.assign(new Error('HTTP Status Code 404'), { response: { status: 404 } });
}
