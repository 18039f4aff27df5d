import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { toolPath } from './install.mjs';
import { run } from './run.mjs';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of NAMES) {
      const path = join(folder, name);
      try {
        accessSync(path, constants.X_OK);
        return path;
      } catch {
        // Not here: look on.
      }
    }
  }
  return undefined;
}

/** Finds a Chromium for the journeys, or installs one: Debian's package, else the browser tool's own. */
export async function ensureChromium() {
  const found = findChromium();
  if (found) return found;

  console.log('Installing Chromium …');
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    await run('apt-get', ['update'], { quiet: true });
    await run('apt-get', ['install', '-y', 'chromium'], { quiet: true, env: { DEBIAN_FRONTEND: 'noninteractive' } });
    const installed = findChromium();
    if (installed) return installed;
  }
  const { code } = await run('playwright-core', ['install', 'chromium'], { quiet: true, env: { PATH: toolPath } });
  if (code === 0) {
    const { chromium } = await import('playwright-core');
    return chromium.executablePath();
  }
  console.error('The journeys need a browser: install Chromium, or name one in the variable CHROMIUM.');
  process.exit(1);
}
