import { buildBrowserApp } from './lib/build.mjs';
import { ensurePackages } from './lib/install.mjs';

await ensurePackages();
const { code, output } = await buildBrowserApp();
console.log(output || 'Nothing has changed since the last build.');
process.exit(code);
