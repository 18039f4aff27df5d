import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run.mjs';

const root = process.cwd();
const marker = join(root, 'node_modules', '.installed');

// The packages bring the Node version that everything runs on, so their folder comes first on the path.
export const toolPath = [join(root, 'node_modules', '.bin'), process.env.PATH].join(delimiter);

/** Installs the packages when they are missing or the lock file has changed since. */
export async function ensurePackages() {
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(marker) && readFileSync(marker, 'utf8') === lock) return;

  console.log('Installing packages …');
  const { code, output } = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { quiet: true });
  if (code !== 0) {
    console.error(output);
    console.error('Mend what npm names, then give the same command again.');
    process.exit(1);
  }
  writeFileSync(marker, lock);
}
