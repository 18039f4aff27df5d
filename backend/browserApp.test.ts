import assert from 'node:assert/strict';
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { test } from 'node:test';
import Fastify from 'fastify';

import { createBackend } from './app.ts';
import { proxyHotReload } from './browserApp.ts';

test('a request cannot choose to which host it is passed on', async (context) => {
  const serve = (name: string) => {
    // The echo names both the server reached and the URL it got, so a wrong host or a rewritten
    // path fails the same comparison.
    const server = Fastify({ forceCloseConnections: true }).get('*', async ({ url }) => `${name} ${url}`);
    context.after(() => server.close());
    return server.listen({ port: 0, host: '127.0.0.1' });
  };
  const { app } = createBackend({ metro: await serve('metro') });
  context.after(() => app.close());
  const origin = await app.listen({ port: 0, host: '127.0.0.1' });
  const other = new URL(await serve('other')).host;

  // Resolved as a relative URL, the second path would name the other server as its host.
  for (const path of ['/index.bundle?platform=web', `//${other}/secret`]) {
    assert.equal(await (await fetch(origin + path)).text(), `metro ${path}`);
  }
});

test('a page of another site reaches neither the bundler nor its debugger', async (context) => {
  const reached: (string | undefined)[] = [];
  const metro = createServer((request, response) => {
    reached.push(request.url);
    response.end();
  });
  metro.on('upgrade', (request, socket) => {
    reached.push(request.url);
    socket.end('HTTP/1.1 101 Switching Protocols\r\n\r\n');
  });
  await new Promise<void>((resolve) => metro.listen(0, '127.0.0.1', resolve));
  const metroOrigin = `http://127.0.0.1:${(metro.address() as AddressInfo).port}`;
  const { app } = createBackend({ metro: metroOrigin });
  proxyHotReload(app.server, metroOrigin);
  const own = await app.listen({ port: 0, host: '127.0.0.1' });
  context.after(() => Promise.all([app.close(), metro.close()]));

  const ask = (path: string, headers: Record<string, string>) =>
    new Promise<number | undefined>((resolve, reject) => {
      request(own + path, { headers }, (response) => {
        resolve(response.statusCode);
        // A page that closes may break its connection off, and the server must outlive that.
        response.socket.resetAndDestroy();
      })
        .on('upgrade', (response, socket) => {
          socket.destroy();
          resolve(response.statusCode);
        })
        .on('error', reject)
        .end();
    });
  const socket = { connection: 'Upgrade', upgrade: 'websocket' };
  for (const [origin, answers] of [
    ['http://other.test', [403, 403]],
    [own, [200, 101]],
  ] as const) {
    assert.deepEqual([await ask('/status', { origin }), await ask('/debug', { origin, ...socket })], answers);
  }
  // The refused requests must leave no trace here: one entry of each kind comes from the page's
  // own origin.
  assert.deepEqual(reached, ['/status', '/debug']);
});
