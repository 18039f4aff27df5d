// Everything that must hold before a change lands. Steps that don't need each other run side by side.
import { rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { buildBrowserApp } from './lib/build.mjs';
import { ensureChromium } from './lib/chromium.mjs';
import { ensurePackages, toolPath } from './lib/install.mjs';
import { run } from './lib/run.mjs';

await ensurePackages();
const chromium = await ensureChromium();

const env = { PATH: toolPath, CHROMIUM: chromium };
const results = [];

async function step(name, repeat, work) {
  const start = Date.now();
  const { code, output } = await work();
  const seconds = ((Date.now() - start) / 1000).toFixed(0);
  const passed = code === 0;
  results.push({ name, passed, repeat });
  console.log(`${passed ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
  if (!passed) console.log(`${output.split('\n').slice(-200).join('\n')}\n`);
  return passed;
}

const script = (name) =>
  step(name, `npm run ${name}`, () => run('npm', ['run', '--silent', name], { quiet: true, env }));

const journeys = async () => {
  const isBuilt = await step('browser build', 'npm run build', buildBrowserApp);
  // A broken build is reported already, and journeys through an old one would prove nothing.
  if (isBuilt) await script('test:journeys');
};
const checks = async () => {
  await Promise.all([script('types'), script('lint'), script('test:backend')]);
  await script('test:unit');
};
const phones = async () => {
  rmSync('dist/phone', { recursive: true, force: true });
  await Promise.all([script('build:phone'), script('test:phones')]);
};
if (availableParallelism() < 4) {
  // Side by side, they would slow each other down until tests fail by time.
  await journeys();
  await checks();
  await phones();
} else {
  await Promise.all([journeys(), checks(), phones()]);
}

const failed = results.filter(({ passed }) => !passed);
for (const { name, repeat } of failed) console.log(`Repeat "${name}" with: ${repeat}`);
console.log(`${results.length - failed.length} passed, ${failed.length} failed`);
process.exit(failed.length === 0 ? 0 : 1);
