/*
 * Starts the backend as a process of its own. Arguments and environment are checked before
 * anything is created; then the port is bound, and the address is printed with the email and
 * password of one member. Each check that fails ends in `fail`, which exits with code 1.
 */
import { existsSync } from 'node:fs';
import { isIPv6 } from 'node:net';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { createBackend } from './app.ts';
import { proxyHotReload } from './browserApp.ts';

const { values } = parseArgs({
  options: { port: { type: 'string' }, dist: { type: 'string' }, metro: { type: 'string' } },
});
const port = Number(values.port ?? process.env.PORT ?? 4000);
// The log holds passwords as they were typed, so the network gets in only when asked.
const host = process.env.HOST || '127.0.0.1';

if (!Number.isInteger(port) || port < 0 || port > 65535) fail(`"${values.port ?? process.env.PORT}" is no port.`);
if (values.dist && !existsSync(join(values.dist, 'index.html'))) fail(`There is no built app in ${values.dist}.`);

const { app, db } = createBackend({ dist: values.dist, metro: values.metro });
if (values.metro) proxyHotReload(app.server, values.metro);

try {
  await app.listen({ port, host });
} catch (error) {
  const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  fail(isTaken ? `Port ${port} is in use: stop what runs there or choose another with PORT.` : String(error));
}
/**
 * Port 0 lets the system choose, so the port to print comes from the bound address.
 */
const address = app.server.address();
/**
 * The `!` holds only while a fresh backend has a member with the id '1'.
 */
const { email, password } = db.members.get('1')!;
console.log(
  `Orvane is at http://${isIPv6(host) ? `[${host}]` : host}:${typeof address === 'object' ? address?.port : port}
Log in there as ${email} with ${password}`,
);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => process.exit(0));
}

function fail(reason: string): never {
  console.error(reason);
  process.exit(1);
}
