// Like start, but the app is bundled on demand and redraws as files change.
import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { ensurePackages, toolPath } from './lib/install.mjs';

const backendPort = process.env.PORT ?? '4000';
const bundlerPort = process.env.BUNDLER_PORT ?? '8081';

const findFault = (port) =>
  new Promise((resolve) => {
    const answered = () => resolve('is in use: stop what runs there or choose another');
    connect(Number(port), '127.0.0.1', answered).on('error', () => resolve(undefined));
  }).catch(() => 'does not exist: choose another');
// One of the two alone would show an app that gets no answers, or none at all.
for (const [name, port] of Object.entries({ PORT: backendPort, BUNDLER_PORT: bundlerPort })) {
  const fault = await findFault(port);
  if (fault) {
    console.error(`Port ${port} ${fault} with ${name}.`);
    process.exit(1);
  }
}

await ensurePackages();
const options = {
  stdio: ['ignore', 'inherit', 'inherit'],
  env: { ...process.env, PATH: toolPath },
  shell: process.platform === 'win32',
};
const children = [
  // Without "--localhost" everybody in the network could read the source.
  spawn('expo', ['start', '--localhost', '--port', bundlerPort], options),
  spawn('node', ['--watch', 'backend/main.ts', '--metro', `http://127.0.0.1:${bundlerPort}`], options),
];
const stop = () => {
  for (const child of children) child.kill();
  process.exit();
};
for (const child of children) child.on('exit', stop);
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
