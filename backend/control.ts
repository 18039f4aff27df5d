/*
 * Lets a test steer the server and watch what reaches it. Hooks on the whole app keep a log entry
 * for each service request: it is made on arrival, gets the parsed body before the handler runs
 * and the status after the response, and a queued script may answer in the handler's place. Routes
 * under /__control read or clear the log, queue scripts, reset the data and edit it. A record that
 * is edited is stored first and then handed to the reaction of its collection, if there is one.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { now } from './clock.ts';
import { resetDb } from './data/index.ts';
import type { Db, Order } from './db.ts';
import { thankForReview } from './engine/coupons.ts';
import { ORDER_EVENTS, settleDeadlines } from './engine/orders.ts';
import { approve } from './engine/payments.ts';
import { isFromElsewhere, isRecord, mergeDeep, Refusal, refusalBody } from './http.ts';

interface LogEntry {
  at: string;
  method: string;
  path: string;
  query: Record<string, string | string[]>;
  headers: Record<string, unknown>;
  body: unknown;
  status: number;
}

interface Script {
  path: string;
  method?: string;
  status?: number;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
  times: number;
}

/** Any site can point a name of its own at this machine, and its pages then seem to be the server's. */
const PUBLIC_NAME = /\.(?!(local|internal)\.?$)[a-z][^.]*\.?$/i;

type Json = Record<string, unknown>;
type Collection = Map<string, Json>;

/** What a change does beyond being stored: an order moves, money arrives, a review earns its coupon. */
const reactions: { [collection: string]: ((db: Db, id: string, change: Json) => void) | undefined } = {
  orders(db, id, { event }) {
    const order = db.orders.get(id)! as Order & { event?: unknown };
    // The event was stored along with the rest of the change, and an order must not keep it.
    delete order.event;
    if (event === undefined) return;
    const run = Object.hasOwn(ORDER_EVENTS, String(event)) ? ORDER_EVENTS[String(event)] : undefined;
    if (!run) throw new Error(`There is no event "${event}"; there are ${Object.keys(ORDER_EVENTS).join(', ')}.`);
    run(db, order);
  },
  transactions(db, id, { state }) {
    // This looks at the change and not at the stored record, so editing another field of an
    // approved transaction does not approve it again.
    if (state === 'approved') approve(db, db.transactions.get(id)!);
  },
  reviews(db, id, { isVerified }) {
    if (isVerified === true) thankForReview(db, db.reviews.get(id)!);
  },
};

export function registerControl(app: FastifyInstance, db: Db, isService: (path: string) => boolean): void {
  let log: LogEntry[] = [];
  let scripts: Script[] = [];
  const entries = new WeakMap<FastifyRequest, LogEntry>();

  app.addHook('onRequest', async (request) => {
    const [path, search] = request.url.split('?', 2) as [string, string?];
    // Without an entry the later hooks pass a request by, so no script can block the control
    // routes.
    if (path.startsWith('/__control') || !isService(path)) return;
    const entry: LogEntry = {
      at: new Date(now(db)).toISOString(),
      method: request.method,
      path,
      query: readQuery(search),
      headers: request.headers,
      body: null,
      status: 0,
    };
    entries.set(request, entry);
    log.push(entry);
  });

  app.addHook('preHandler', async (request, reply) => {
    const entry = entries.get(request);
    if (!entry) return undefined;
    entry.body = request.body ?? null;

    // The first match wins, so scripts for one path play in the order they were queued. The path
    // is compared as a prefix of the URL, query included: "/a" also takes "/ab?c=1".
    const script = scripts.find(
      ({ path, method }) => request.url.startsWith(path) && (!method || method.toUpperCase() === request.method),
    );
    if (!script) return undefined;
    // Counted before the delay, so that a second request arriving meanwhile does not use the same
    // turn. With `times` 2 the count goes to 1, then to 0, and the script leaves the queue.
    script.times -= 1;
    if (script.times <= 0) scripts = scripts.filter((other) => other !== script);

    if (script.delayMs) await new Promise((resolve) => setTimeout(resolve, script.delayMs));
    if (script.drop) {
      reply.hijack();
      request.raw.socket.destroy();
      return reply;
    }
    if (script.status === undefined && script.body === undefined) return undefined;
    const status = script.status ?? 200;
    const error = refusalBody(request.url, new Refusal('CP01001', status));
    // A status of 503 alone gets the error body made for this URL, 200 alone gets null, and a body
    // in the script is sent whatever the status.
    const body = script.body === undefined && status >= 400 ? error.body : (script.body ?? null);
    // Turned into JSON here because Fastify sends a string as it is: the body "ok" must arrive in
    // quotes.
    return reply.code(status).type('application/json; charset=utf-8').send(JSON.stringify(body));
  });

  app.addHook('onResponse', async (request, reply) => {
    const entry = entries.get(request);
    if (entry) entry.status = reply.statusCode;
  });

  // The plugin's own scope keeps this error handler and the origin check to the control routes.
  app.register(async (control) => {
    control.setErrorHandler((error: Error, _request, reply) => {
      reply.code(400).send({ message: error.message });
    });

    control.addHook('onRequest', async ({ headers, hostname }, reply) => {
      // The name "shop.test" is refused, while "localhost", "phone.local" and a numeric IPv4 host
      // pass the second test.
      if (!isFromElsewhere(headers) && !PUBLIC_NAME.test(hostname)) return undefined;
      return reply.code(403).send({ message: 'Pages of another origin may not steer this server.' });
    });

    control.get('/__control/health', async () => ({ ok: true, now: new Date(now(db)).toISOString() }));

    control.post('/__control/reset', async (request) => {
      const asked = (request.body as { now?: unknown } | null | undefined)?.now;
      // The time is read before anything is cleared, so an unreadable one leaves data, log and
      // scripts as they were.
      resetDb(db, asked === undefined ? undefined : readInstant(asked));
      log = [];
      scripts = [];
      return { ok: true, now: new Date(now(db)).toISOString() };
    });

    control.post('/__control/next', async (request) => {
      const script = request.body as Partial<Script> | null | undefined;
      if (typeof script?.path !== 'string') throw new Error('Say which `path` to answer.');
      scripts.push({ ...script, path: script.path, times: script.times ?? 1 });
      return { ok: true };
    });

    control.get('/__control/log', async () => log);
    control.delete('/__control/log', async () => {
      log = [];
      return { ok: true };
    });

    control.route({
      method: ['GET', 'PUT', 'PATCH', 'DELETE'],
      url: '/__control/state/:collection',
      handler: async (request) => changeState(db, request, undefined),
    });
    control.route({
      method: ['GET', 'PUT', 'PATCH', 'DELETE'],
      url: '/__control/state/:collection/*',
      handler: async (request) => changeState(db, request, (request.params as { '*': string })['*']),
    });
  });
}

/** Fields are kept as they came: "hotFilter[]" keeps its brackets, a repeated one becomes a list. */
function readQuery(search = ''): LogEntry['query'] {
  const query: LogEntry['query'] = {};
  for (const [name, value] of new URLSearchParams(search)) {
    const before = query[name];
    // For a=1&a=2&a=3 this holds "1", then ["1", "2"], then, flattened, ["1", "2", "3"].
    query[name] = before === undefined ? value : [before, value].flat();
  }
  return query;
}

function readInstant(value: unknown): number {
  const instant = Date.parse(String(value));
  if (Number.isNaN(instant)) throw new Error('`now` must be an ISO time.');
  return instant;
}

function changeState(db: Db, request: FastifyRequest, id: string | undefined): unknown {
  const { collection: name } = request.params as { collection: string };
  const change = request.body;
  if (!Object.hasOwn(db, name)) {
    throw new Error(`There is no collection "${name}"; there are ${Object.keys(db).join(', ')}.`);
  }
  if ((request.method === 'PUT' || request.method === 'PATCH') && (typeof change !== 'object' || change === null)) {
    throw new Error('Send the record as JSON.');
  }
  // The clock is stored as a lead over real time, so it runs on from the instant that was set. One
  // hour ahead is 3600000, and DELETE returns to real time.
  if (name === 'clock') {
    if (request.method === 'DELETE') db.clock.aheadMs = 0;
    else if (request.method !== 'GET') db.clock.aheadMs = readInstant((change as Json).now) - Date.now();
    return { now: new Date(now(db)).toISOString() };
  }

  settleDeadlines(db);
  const held = db[name as keyof Db] as unknown as Collection | Json;
  if (!(held instanceof Map)) return changeSingle(db, name, held, request.method, change as Json);
  if (id === undefined) return changeCollection(db, name, held, request.method, change);

  // A test number finds its sample, but holds no record that could be changed.
  const before = held.has(id) ? held.get(id) : undefined;
  if (request.method === 'DELETE') {
    held.delete(id);
    return { ok: true };
  }
  if (request.method === 'GET') {
    if (!before) throw new Error(`There is no ${name}/${id}.`);
    return before;
  }
  if (request.method === 'PATCH' && !before) throw new Error(`There is no ${name}/${id} to change; PUT creates it.`);
  // For PUT the body is spread last, so an id in it wins. Otherwise the old record's id stays, or
  // the one from the URL is used.
  const record = request.method === 'PUT' ? { id: before?.id ?? readId(id), ...(change as Json) } : (change as Json);
  held.set(id, request.method === 'PUT' ? record : mergeDeep(before!, record));
  // Reactions look the record up by its id, so they must run after it is stored.
  reactions[name]?.(db, id, change as Json);
  settleDeadlines(db);
  return held.get(id);
}

function changeSingle(db: Db, name: string, held: Json, method: string, change: Json): Json {
  const next = { GET: held, DELETE: {}, PUT: change, PATCH: mergeDeep(held, change ?? {}) }[method]!;
  Object.assign(db, { [name]: next });
  return next;
}

function changeCollection(db: Db, name: string, held: Collection, method: string, change: unknown): unknown {
  if (method === 'DELETE') held.clear();
  if (method === 'PUT') {
    if (!Array.isArray(change) || !change.every((record) => isRecord(record) && 'id' in record)) {
      throw new Error('A whole collection is a list of records, each with its `id`.');
    }
    // Keys are strings even for numeric ids, because an id from a URL is looked up as text. Of two
    // records with the same id the last one stays.
    Object.assign(db, { [name]: new Map(change.map((record) => [String(record.id), record])) });
    return change;
  }
  if (method === 'PATCH') throw new Error('PATCH changes one record: name its id.');
  return [...held.values()];
}

function readId(id: string): string | number {
  // "42" becomes the number 42 in the record, though its key in the map stays "42".
  return /^\d+$/.test(id) ? Number(id) : id;
}
