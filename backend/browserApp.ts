import { readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { request as httpRequest, type IncomingMessage, type Server } from 'node:http';
import { connect } from 'node:net';
import { extname, resolve, sep } from 'node:path';
import { text } from 'node:stream/consumers';
import type { FastifyReply, FastifyRequest } from 'fastify';

import { isFromElsewhere } from './http.ts';

/** Where the browser app comes from: a built folder, or Metro with hot reload. */
export interface BrowserApp {
  dist?: string;
  metro?: string;
}

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** In a wide window the page shows itself once more, in a frame of a phone's size. */
const PHONE_FRAME = readFileSync(new URL('phoneFrame.html', import.meta.url), 'utf8');

/** Only the app's own page has this element; the bundler serves others. */
const inPhoneFrame = (html: string): string => html.replace('<div id="root">', (root) => PHONE_FRAME + root);

export async function serveBrowserApp(
  request: FastifyRequest,
  reply: FastifyReply,
  { dist, metro }: BrowserApp,
): Promise<FastifyReply> {
  if (metro) return proxy(request, reply, metro);
  if (!dist) return reply.code(404).send({ message: 'The browser app is not served here.' });

  const root = resolve(dist);
  const path = resolve(root, `.${decodePath(request.url.split('?', 1)[0]!)}`);
  const isInside = path.startsWith(root + sep);
  const file = isInside && extname(path) !== '' ? await readFile(path).catch(() => null) : null;
  if (file) {
    // Built files carry a hash of their content in their name.
    const isHashed = /[.-][0-9a-f]{8,}\.\w+$/.test(path);
    reply.header('cache-control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
    return reply.type(TYPES[extname(path)] ?? 'application/octet-stream').send(file);
  }
  // A missing script must not look like a page.
  if (extname(path) in TYPES && extname(path) !== '.html') return reply.code(404).send({ message: 'not found' });
  const index = await readFile(resolve(root, 'index.html'), 'utf8');
  return reply.header('cache-control', 'no-cache').type(TYPES['.html']!).send(inPhoneFrame(index));
}

function decodePath(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return '/';
  }
}

/** Metro answers only requests that seem to come from its own pages, so no others may be passed on. */
function metroHeaders(headers: IncomingMessage['headers'], metro: URL): IncomingMessage['headers'] {
  return { ...headers, host: metro.host, ...(headers.origin && { origin: metro.origin }) };
}

async function proxy(request: FastifyRequest, reply: FastifyReply, metro: string): Promise<FastifyReply> {
  if (isFromElsewhere(request.headers)) {
    return reply.code(403).send({ message: 'Pages of another origin may not reach the bundler.' });
  }
  const target = new URL(metro);
  const body = request.body === undefined ? undefined : Buffer.from(JSON.stringify(request.body));
  const headers = metroHeaders(request.headers, target);
  delete headers['transfer-encoding'];
  // The page is written to on its way through.
  delete headers['accept-encoding'];
  if (body) headers['content-length'] = String(body.length);
  try {
    const answer = await new Promise<IncomingMessage>((resolveAnswer, reject) => {
      // The path is never resolved against the target: "//elsewhere/" would choose another host.
      httpRequest(target, { method: request.method, path: request.url, headers }, resolveAnswer)
        .on('error', reject)
        .end(body);
    });
    const isPage = answer.headers['content-type']?.startsWith('text/html');
    if (isPage) delete answer.headers['content-length'];
    for (const [name, value] of Object.entries(answer.headers)) {
      if (value !== undefined && name !== 'connection' && name !== 'transfer-encoding') reply.header(name, value);
    }
    return reply.code(answer.statusCode ?? 502).send(isPage ? inPhoneFrame(await text(answer)) : answer);
  } catch {
    return reply.code(502).send({ message: `Metro does not answer at ${metro}. Reload once it has started.` });
  }
}

/** Passes the websockets of hot reload on, byte for byte. */
export function proxyHotReload(server: Server, metro: string): void {
  const target = new URL(metro);
  server.on('upgrade', (request, socket, head) => {
    if (isFromElsewhere(request.headers)) {
      // An error that nobody hears would end the server.
      socket.on('error', () => socket.destroy()).end('HTTP/1.1 403 Forbidden\r\n\r\n');
      return;
    }
    const upstream = connect(Number(target.port || 80), target.hostname, () => {
      const headers = Object.entries(metroHeaders(request.headers, target)).map(([name, value]) => `${name}: ${value}`);
      upstream.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
      upstream.write(head);
      upstream.pipe(socket).pipe(upstream);
    });
    upstream.on('error', () => socket.destroy());
    socket.on('error', () => upstream.destroy());
  });
}
