import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import { createBackend } from './app.ts';
import { proxyHotReload } from './browserApp.ts';

const { values } = parseArgs({
  options: { port: { type: 'string' }, dist: { type: 'string' }, metro: { type: 'string' } },
});
const port = Number(values.port ?? process.env.PORT ?? 4000);

if (!Number.isInteger(port) || port < 0 || port > 65535) fail(`"${values.port ?? process.env.PORT}" is no port.`);
if (values.dist && !existsSync(join(values.dist, 'index.html'))) fail(`There is no built app in ${values.dist}.`);

const { app } = createBackend({ dist: values.dist, metro: values.metro });
if (values.metro) proxyHotReload(app.server, values.metro);

try {
  await app.listen({ port, host: '0.0.0.0' });
} catch (error) {
  const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  fail(isTaken ? `Port ${port} is in use: stop what runs there or choose another with PORT.` : String(error));
}
const address = app.server.address();
console.log(`Orvane is at http://127.0.0.1:${typeof address === 'object' ? address?.port : port}`);

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => process.exit(0));
}

function fail(reason: string): never {
  console.error(reason);
  process.exit(1);
}
