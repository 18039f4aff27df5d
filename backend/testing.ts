import type { InjectOptions } from 'fastify';

import { type Backend, createBackend } from './app.ts';
import { addDays, dayIn } from './clock.ts';

export const NOW = Date.parse('2031-05-07T04:00:00Z');

// biome-ignore lint/suspicious/noExplicitAny: answers are read as the app reads them.
export type Json = any;

/** A day so many days from the tests' today. */
export const day = (count: number) => addDays(dayIn('Asia/Taipei', NOW), count);

export interface Asked extends InjectOptions {
  token?: string;
}

/** A back end whose answers are read at once. */
export function startBackend(): Backend & {
  ask: (url: string, options?: Asked) => Promise<{ status: number; body: Json }>;
} {
  const backend = createBackend({ now: NOW });
  return {
    ...backend,
    async ask(url, { token, ...options } = {}) {
      const headers = { ...options.headers, ...(token && { 'x-member-token': token }) };
      const answer = await backend.app.inject({ ...options, url, headers });
      const isJson = String(answer.headers['content-type']).includes('json');
      return { status: answer.statusCode, body: isJson ? answer.json() : answer.body };
    },
  };
}
