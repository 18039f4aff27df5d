/*
 * Exports the Android bundle, weighs the source text behind it by package and by area of the app,
 * and compares the weights with those on record. The size returned is that of the compiled file,
 * in bytes, while the growth counts characters of source.
 */
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { run } from '../../scripts/lib/run.mjs';

const FOLDER = 'dist/bench-phone';
const RECORD = 'e2e/bench/bundle.generated.json';
const SHOWN = 8;

type Sizes = Record<string, number>;

/** Builds the Android bundle and tells what grew since the record, which a new one replaces on request. */
export async function measureBundle(isRecorded: boolean): Promise<{ bytes: number; grown: [string, number][] }> {
  // Files left from an earlier export could be found below in place of the new ones.
  rmSync(FOLDER, { recursive: true, force: true });
  const { code, output } = await run(
    'expo',
    ['export', '--platform', 'android', '--source-maps', '--output-dir', FOLDER],
    { quiet: true, env: { CI: '1' } },
  );
  if (code !== 0) throw new Error(output);

  const files = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' }).map((file) => join(FOLDER, file));
  const bytes = statSync(files.find((file) => file.endsWith('.hbc'))!).size;
  const map = JSON.parse(readFileSync(files.find((file) => file.endsWith('.map'))!, 'utf8'));
  const parts = weigh(map.sources, map.sourcesContent);
  // Read before the record is replaced, so a recording run still tells what grew. Without a
  // record, a part's whole size counts as growth.
  const before: Sizes = existsSync(RECORD) ? JSON.parse(readFileSync(RECORD, 'utf8')) : {};
  if (isRecorded) writeFileSync(RECORD, `${JSON.stringify(parts, null, 2)}\n`);

  const grown = Object.entries(parts)
    .map(([part, size]): [string, number] => [part, size - (before[part] ?? 0)])
    .filter(([, more]) => more > 0)
    .sort(([, a], [, b]) => b - a)
    .slice(0, SHOWN);
  return { bytes, grown };
}

/** The source text that each package and each area brings along. */
function weigh(sources: string[], contents: (string | null)[]): Sizes {
  const sizes: Sizes = {};
  sources.forEach((source, index) => {
    const part =
      source.match(/node_modules\/((?:@[^/]+\/)?[^/]+)\/(?!.*node_modules\/)/)?.[1] ??
      source.match(/src\/(features\/[^/]+|[^/]+)/)?.[0] ??
      'other';
    sizes[part] = (sizes[part] ?? 0) + (contents[index]?.length ?? 0);
  });
  return Object.fromEntries(Object.entries(sizes).sort(([a], [b]) => a.localeCompare(b)));
}
