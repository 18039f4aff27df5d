// Like start, but the app is bundled on demand and redraws as files change.
import { spawn } from 'node:child_process';
import { ensurePackages, toolPath } from './lib/install.mjs';

await ensurePackages();
const bundlerPort = process.env.BUNDLER_PORT ?? '8081';
const options = {
  stdio: ['ignore', 'inherit', 'inherit'],
  env: { ...process.env, PATH: toolPath },
  shell: process.platform === 'win32',
};
const children = [
  spawn('expo', ['start', '--port', bundlerPort], options),
  spawn('node', ['--watch', 'backend/main.ts', '--metro', `http://127.0.0.1:${bundlerPort}`], options),
];
const stop = () => {
  for (const child of children) child.kill();
  process.exit();
};
for (const child of children) child.on('exit', stop);
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
