import { readFile } from 'node:fs/promises';

import { Answer, type Routes } from '../http.ts';
import { colourIcon, draw } from '../pictures.ts';

/** What little pictures stand for, and the icon that shows it. */
const ICONS = new Map(
  Object.entries({
    hotel: 'bed',
    rail: 'train',
    cruise: 'boat',
    ski: 'person-simple-ski',
    esim: 'sim-card',
    ticket: 'ticket',
    lab: 'flask',
    'value-1': 'tag',
    'value-2': 'headset',
    'value-3': 'coins',
    'logo-aurora': 'sun-horizon',
    'logo-nova': 'shooting-star',
    'logo-pearl': 'circle',
  }),
);

/** The two cities that the app's addresses name otherwise than our own pictures. */
const CITY_FILES: Record<string, string> = { Bankok: 'Bangkok', Island: 'HongkongIsland' };

/** What is drawn of cities without a picture of their own; the others get a street. */
const CITY_SCENES: Record<string, string> = {
  Hualien: 'nature',
  Yamanashi: 'nature',
  Vancouver: 'nature',
  Gangneung: 'villa',
  London: 'ticket',
  Gyeongju: 'tour',
  Hanoi: 'tour',
  Beijing: 'tour',
  Hangzhou: 'tour',
};

function send(picture: string | Buffer | undefined, type = 'image/svg+xml'): Answer {
  if (!picture) return new Answer({ message: 'not found' }, { status: 404 });
  return new Answer(picture, { headers: { 'content-type': type, 'cache-control': 'public, max-age=86400' } });
}

/** Takes no part of an address as it stands, which could lead to any file. */
const read = (path: string) => readFile(new URL(`../../${path}`, import.meta.url)).catch(() => undefined);

const drawn = (path: string) => send(draw(path));

async function icon(name: string): Promise<Answer> {
  const file = ICONS.get(name);
  const svg = file && (await read(`node_modules/@phosphor-icons/core/assets/duotone/${file}-duotone.svg`));
  return send(svg && colourIcon(String(svg)));
}

async function flag(file: string): Promise<Answer> {
  const [, code] = /^([A-Z]{2})\.png$/.exec(file) ?? [];
  if (!code) return send(undefined);
  const svg = await read(`node_modules/flag-icons/flags/4x3/${code.toLowerCase()}.svg`);
  // Before iOS 18 an iPhone ends the app on a picture with a see-through part, which Nicaragua's has.
  return send(svg && String(svg).replace(' opacity=', ' fill-opacity='));
}

/** "cities/Us_new-york_mobile.webp" is our NewYork.webp. */
async function city(path: string): Promise<Answer> {
  const [, name = ''] = /_([a-z-]+)_(?:mobile|web)/i.exec(path) ?? [];
  const file = name.replace(/(?:^|-)([a-z])/g, (_, letter: string) => letter.toUpperCase());
  const picture = file && (await read(`assets/cities/${CITY_FILES[file] ?? file}.webp`));
  return picture ? send(picture, 'image/webp') : drawn(`${CITY_SCENES[file] ?? 'city'}/${path}`);
}

export const picturesRoutes: Routes = {
  'GET /cdn/img/*': ({ params }) => drawn(params['*']!),
  'GET /cdn/img/icon/:name/*': ({ params }) => icon(params.name!),
  'GET /cdn/static/flags/flat/64/:file': ({ params }) => flag(params.file!),
  'GET /cdn/static/images/index-icons/:file': ({ params }) => icon(params.file!.replace(/\.svg$/, '')),
  'GET /cdn/static/images/index/webp/*': ({ params }) => city(params['*']!),
  'GET /cdn/static/images/property-page-banner/:file': ({ params }) => drawn(`banner/${params.file}`),
  'GET /cdn/static/images/:file': ({ params }) => drawn(`plain/${params.file}`),
};
