import Fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from 'fastify';

import { type BrowserApp, serveBrowserApp } from './browserApp.ts';
import { now as getTime } from './clock.ts';
import { registerControl } from './control.ts';
import { createDb } from './data/index.ts';
import type { Db } from './db.ts';
import { settleDeadlines } from './engine/orders.ts';
import { Answer, type Call, findMember, Refusal, type Routes, refusalBody } from './http.ts';
import { readLocale } from './locales.ts';
import { services } from './services/index.ts';

export interface Backend {
  app: FastifyInstance;
  db: Db;
}

const SERVICE_PREFIXES = /^\/(web-api|api|payment-api|content|s3|cdn|cms|search|site|gateway|outside|__control)(\/|$)/;

/** The agency's own pages, and where Apple's sign-in returns to. */
const FORM_ADDRESSES = /^\/(site|api\/v1\/auth)\//;

export function createBackend({ now, ...browserApp }: { now?: number } & BrowserApp = {}): Backend {
  const db = createDb(now);
  const app = Fastify({
    routerOptions: { ignoreTrailingSlash: true, maxParamLength: 500, querystringParser: parseQuery },
    bodyLimit: 10_000_000,
    forceCloseConnections: true,
  });

  // The app names several content types, or none, and always means JSON; only web pages send forms.
  app.removeAllContentTypeParsers();
  app.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (request, text, done) => {
    if (FORM_ADDRESSES.test(request.url)) done(null, Object.fromEntries(new URLSearchParams(String(text))));
    else parseJson(String(text), done);
  });
  app.addContentTypeParser('*', { parseAs: 'string' }, (_request, text, done) => parseJson(String(text), done));

  app.addHook('onRequest', async (_request, reply) => {
    reply.header('date', new Date(getTime(db)).toUTCString());
  });

  app.addHook('onRequest', async () => settleDeadlines(db));
  registerControl(app, db, (path) => SERVICE_PREFIXES.test(path));
  for (const routes of services) addRoutes(app, db, routes);

  app.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    const isUnreadable = error.statusCode !== undefined && error.statusCode < 500;
    if (error instanceof Refusal) sendRefusal(request, reply, error);
    else if (isUnreadable) sendRefusal(request, reply, new Refusal('CP01005'));
    else {
      console.error(`${request.method} ${request.url}`, error);
      sendRefusal(request, reply, new Refusal('CP01001', 500));
    }
  });
  app.setNotFoundHandler(async (request, reply) => {
    const isPage = request.method === 'GET' || request.method === 'HEAD' || browserApp.metro !== undefined;
    if (isPage && !SERVICE_PREFIXES.test(request.url.split('?', 1)[0]!)) {
      return serveBrowserApp(request, reply, browserApp);
    }
    return reply.code(404).send({ message: 'not found' });
  });

  return { app, db };
}

function addRoutes(app: FastifyInstance, db: Db, routes: Routes): void {
  for (const [address, answer] of Object.entries(routes)) {
    const [method, url] = address.split(' ') as [string, string];
    const hasEnvelope = url.startsWith('/web-api/');
    app.route({
      method,
      url,
      handler: async (request, reply) => {
        const call = readCall(db, request);
        const result = await answer(call);
        if (result instanceof Answer) return reply.code(result.status).headers(result.headers).send(result.body);
        // Without this, a bare text would go out as plain text, which the app cannot read as JSON.
        reply.type('application/json; charset=utf-8');
        const body = hasEnvelope ? { status: { code: 0, msg: '' }, data: result ?? null } : (result ?? null);
        // Pictures are kept without the origin, which a phone cannot guess.
        return reply.send(JSON.stringify(body).replaceAll('"/cdn/', `"${call.origin}/cdn/`));
      },
    });
  }
}

function readCall(db: Db, request: FastifyRequest): Call {
  const query = request.query as Call['query'];
  const body = request.body ?? {};
  return {
    db,
    params: request.params as Call['params'],
    query,
    body,
    headers: request.headers,
    locale: readLocale(query.locale ?? (body as { locale?: unknown }).locale),
    currency: readCurrency(db, query.currency ?? (body as { currency?: unknown }).currency),
    member: findMember(db, request.headers['x-member-token']),
    origin: `${request.protocol}://${request.host}`,
  };
}

function readCurrency(db: Db, asked: unknown): string {
  return typeof asked === 'string' && Object.hasOwn(db.settings.rates, asked) ? asked : 'TWD';
}

/** `key[]=a&key[]=b`, `key=a&key=b` and `key=a,b` are the same; an empty text is no value. */
function parseQuery(text: string): Record<string, string> {
  const query: Record<string, string> = {};
  for (const [name, value] of new URLSearchParams(text)) {
    if (value === '') continue;
    const key = name.replace(/\[\]$/, '');
    query[key] = key in query ? `${query[key]},${value}` : value;
  }
  return query;
}

function parseJson(text: string, done: (error: Error | null, body?: unknown) => void): void {
  let body: unknown;
  try {
    body = text.trim() === '' ? undefined : JSON.parse(text);
  } catch {
    done(new Refusal('CP01005'));
    return;
  }
  done(null, body);
}

function sendRefusal(request: FastifyRequest, reply: FastifyReply, refusal: Refusal): void {
  const { status, body } = refusalBody(request.url, refusal);
  reply.code(status).type('application/json; charset=utf-8').send(JSON.stringify(body));
}
