import assert from 'node:assert/strict';
import { test } from 'node:test';
import Fastify from 'fastify';

import { createBackend } from './app.ts';

test('a request cannot choose to which host it is passed on', async (context) => {
  const serve = (name: string) => {
    const server = Fastify({ forceCloseConnections: true }).get('*', async ({ url }) => `${name} ${url}`);
    context.after(() => server.close());
    return server.listen({ port: 0, host: '127.0.0.1' });
  };
  const { app } = createBackend({ metro: await serve('metro') });
  context.after(() => app.close());
  const origin = await app.listen({ port: 0, host: '127.0.0.1' });
  const other = new URL(await serve('other')).host;

  for (const path of ['/index.bundle?platform=web', `//${other}/secret`]) {
    assert.equal(await (await fetch(origin + path)).text(), `metro ${path}`);
  }
});
