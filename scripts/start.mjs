// Installs what is missing, builds the browser app if it changed, and serves it with the back end.
import { buildBrowserApp } from './lib/build.mjs';
import { ensurePackages, toolPath } from './lib/install.mjs';
import { run } from './lib/run.mjs';

await ensurePackages();
console.log('Preparing the browser app …');
const build = await buildBrowserApp();
if (build.code !== 0) {
  console.error(build.output);
  console.error('The browser app could not be built. Repeat with: npm run build');
  process.exit(1);
}
const { code } = await run('node', ['backend/main.ts', '--dist', 'dist/web', ...process.argv.slice(2)], {
  env: { PATH: toolPath },
});
process.exit(code);
