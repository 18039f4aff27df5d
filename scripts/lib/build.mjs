import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { toolPath } from './install.mjs';
import { run } from './run.mjs';

const SOURCES = ['app.config.ts', 'assets', 'babel.config.js', 'config', 'index.ts', 'metro.config.js'];
const MORE_SOURCES = ['package-lock.json', 'public', 'src'];

/** Builds the browser app into `dist/web`, unless nothing it is made of has changed. */
export async function buildBrowserApp() {
  const stamp = join('dist', 'web.stamp');
  const sources = fingerprint([...SOURCES, ...MORE_SOURCES]);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return { code: 0, output: '' };

  rmSync(stamp, { force: true });
  const result = await run('expo', ['export', '--platform', 'web', '--output-dir', 'dist/web'], {
    quiet: true,
    env: { PATH: toolPath, CI: '1' },
  });
  if (result.code === 0) writeFileSync(stamp, sources);
  return result;
}

function fingerprint(paths) {
  const hash = createHash('sha256').update(process.env.APP_ENV ?? '');
  const add = (path) => {
    if (!existsSync(path)) return;
    if (statSync(path).isDirectory()) {
      for (const name of readdirSync(path).sort()) add(join(path, name));
    } else {
      hash.update(path).update(readFileSync(path));
    }
  };
  for (const path of paths) add(path);
  return hash.digest('hex');
}
