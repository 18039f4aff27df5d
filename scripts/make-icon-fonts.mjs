// Makes the three icon fonts, their selection records (for an icon font tool) and the app's glyph maps
// from Phosphor's drawings (MIT). Run it after a change to the tables: node scripts/make-icon-fonts.mjs
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import SvgPath from 'svgpath';

const EM = 1024;
const DESCENT = 64;
const FIRST_CODE = 0xe900;

const line = {
  bancircle: 'prohibit',
  bell: ['bell', 0xe95c],
  building: 'buildings',
  calendar: 'calendar-blank',
  'check-circle': 'check-circle',
  'check-in': 'suitcase-rolling',
  'chevron-down': 'caret-down',
  'chevron-left': 'caret-left',
  'chevron-right': 'caret-right',
  'chevron-up': 'caret-up',
  circle: 'circle',
  clock: 'clock',
  'cloud-upload': 'cloud-arrow-up',
  conversation: 'chats',
  'credit-card': 'cardholder',
  'credit-card-front': 'credit-card',
  desktop: 'desktop',
  drag: 'dots-six-vertical',
  'exclamation-circle': 'warning-circle',
  exlarge: 'arrows-out',
  file: 'file-text',
  'file-edit': 'note-pencil',
  'file-list': 'clipboard-text',
  gift: 'gift',
  'hand-point-right': 'hand-pointing@90',
  heart: 'heart',
  home: 'house',
  info: 'info',
  language: 'globe',
  link: 'link',
  list: 'list',
  'long-arrow-down': 'arrow-down',
  'long-arrow-left': 'arrow-left',
  'long-arrow-right': 'arrow-right',
  'long-arrow-up': 'arrow-up',
  'long-arrow-updown': 'arrows-down-up',
  map: 'map-trifold',
  'map-marker': 'map-pin',
  minus: 'minus',
  money: 'currency-circle-dollar',
  pen: 'pencil-simple',
  plus: 'plus',
  question: 'question-mark',
  'question-circle': 'question',
  reminder: 'lightbulb',
  search: 'magnifying-glass',
  settings: 'gear-six',
  share: 'share-network',
  sliders: 'sliders-horizontal',
  square: 'square',
  star: ['star', 0xe94c],
  tag: 'tag',
  'thumbs-up': ['thumbs-up', 0xe954],
  'arrow-down': ['arrow-down', 0xe955],
  'arrow-left': ['arrow-left', 0xe956],
  'arrow-right': ['arrow-right', 0xe957],
  'arrow-up': ['arrow-up', 0xe958],
  flight: ['airplane-tilt', 0xe95f],
  times: 'x',
  'times-circle': 'x-circle',
  train: 'train',
  user: 'user',
  'user-circle': 'user-circle',
};

const solid = {
  'caret-right': ['caret-right', 0xe900],
  star: ['star', 0xe902],
  'check-circle': ['check-circle', 0xe907],
  'chevron-circle-left': ['caret-circle-left', 0xe911],
  'chevron-circle-right': ['caret-circle-right', 0xe912],
  highlihgt: ['lightbulb', 0xe927],
  flight: ['airplane-tilt', 0xe9aa],
  'address-card': 'identification-card',
  bell: 'bell',
  breakfast: 'bold/fork-knife',
  building: 'buildings',
  calendar: 'calendar-blank',
  'calendar-edit': 'calendar-plus',
  'caret-down': 'caret-down',
  'check-in': 'suitcase-rolling',
  'check-out': 'sign-out',
  'check-square': 'check-square',
  circle: 'circle',
  'circle-dot': 'radio-button',
  clock: 'clock',
  conversation: 'chats',
  'exclamation-circle': 'warning-circle',
  file: 'file-text',
  heart: 'heart',
  home: 'house',
  images: 'images',
  info: 'info',
  'instant-book': 'lightning',
  'long-arrow-right': 'bold/arrow-right',
  mail: 'envelope',
  map: 'map-trifold',
  'map-marker': 'map-pin',
  'minus-square': 'minus-square',
  moon: 'moon',
  more: 'bold/dots-three',
  phone: 'phone',
  settings: 'gear-six',
  square: 'square',
  tag: 'tag',
  'thumbs-up': 'thumbs-up',
  'times-circle': 'x-circle',
  user: 'user',
  'user-plus': 'user-plus',
};

const facility = {
  'air-purifier': ['wind', 0xe9fc],
  villa: ['house-line', 0xea08],
  THSR: ['train-regional', 0xea09],
  cruise: ['boat', 0xea0a],
  ATM: 'bank',
  'backpackers-room-man': 'gender-male',
  'backpackers-room-mixed': 'gender-intersex',
  'backpackers-room-woman': 'gender-female',
  double: 'bed',
  'early-check-in': 'calendar-check',
  'flight-hotel': 'airplane-takeoff',
  landlord: 'handshake',
  'local-tour': 'signpost',
  'no-early-check-in': 'calendar-x',
  'pet-in-the-bed': 'paw-print',
  'private-room': 'door',
  'room-size': 'corners-out',
  'self-check-in': 'key',
  'shared-room': 'users-three',
  'single-room': 'user-square',
  star: 'star',
  streaming: 'monitor-play',
  ticket: 'ticket',
  washlet: 'toilet',
  // Names that come with the facilities, highlights and tags of a stay.
  'air-conditioner': 'snowflake',
  'airport-shuttle': 'van',
  'baby-crib': 'baby',
  balcony: 'sun-horizon',
  bar: 'martini',
  barbecue: 'campfire',
  bathtub: 'bathtub',
  beach: 'umbrella',
  bicycle: 'bicycle',
  breakfast: 'fork-knife',
  camping: 'tent',
  'charging-station': 'charging-station',
  coffee: 'coffee',
  desk: 'desk',
  elevator: 'elevator',
  'free-breakfast': 'bread',
  'front-desk': 'call-bell',
  garden: 'flower-tulip',
  gym: 'barbell',
  'hair-dryer': 'hair-dryer',
  heater: 'thermometer-hot',
  'hot-spring': 'drop-half-bottom',
  'instant-book': 'lightning',
  iron: 't-shirt',
  kitchen: 'cooking-pot',
  laundry: 'washing-machine',
  luggage: 'suitcase-rolling',
  map: 'map-trifold',
  'meeting-room': 'presentation-chart',
  mountain: 'mountains',
  'no-smoking': 'cigarette-slash',
  parking: 'letter-circle-p',
  pet: 'dog',
  playground: 'game-controller',
  restaurant: 'bowl-food',
  safe: 'vault',
  sauna: 'waves',
  shower: 'shower',
  smoking: 'cigarette',
  sofa: 'couch',
  spa: 'flower-lotus',
  'swimming-pool': 'swimming-pool',
  tag: 'tag',
  toiletries: 'hand-soap',
  towel: 'towel',
  train: 'train',
  tv: 'television-simple',
  view: 'binoculars',
  wheelchair: 'wheelchair',
  wifi: 'wifi-high',
};

const fonts = [
  {
    kind: 'line',
    family: 'OvWebIconsLine',
    toolName: 'Ov-Web-Icons-Line',
    prefix: 'ov-icon-web-',
    setId: 1,
    weight: 'regular',
    table: line,
  },
  {
    kind: 'solid',
    family: 'OvWebIconsSolid',
    toolName: 'Ov-Web-Icons-Solid',
    prefix: 'ov-icon-web-',
    setId: 1,
    weight: 'fill',
    table: solid,
  },
  {
    kind: 'facility',
    family: 'OvIconsFacility',
    toolName: 'Ov-Icons',
    prefix: 'ov-icon-',
    setId: 3,
    weight: 'regular',
    table: facility,
  },
];

const require = createRequire(import.meta.url);
const root = new URL('../', import.meta.url);

async function readDrawing(weight, drawing) {
  const [path, turn = '0'] = drawing.split('@');
  const [folder, name] = path.includes('/') ? path.split('/') : [weight, path];
  const file = folder === 'regular' ? name : `${name}-${folder}`;
  const svg = await readFile(require.resolve(`@phosphor-icons/core/assets/${folder}/${file}.svg`), 'utf8');
  const paths = [...svg.matchAll(/<path d="([^"]+)"/g)].map((match) => match[1]);
  if (paths.length === 0 || /<(circle|rect|line|poly|ellipse)/.test(svg))
    throw new Error(`${file}: not made of paths alone`);
  // Phosphor draws on a square of 256.
  return paths.map((d) =>
    new SvgPath(d)
      .scale(EM / 256)
      .rotate(Number(turn), EM / 2, EM / 2)
      .round(1)
      .toString(),
  );
}

async function readGlyphs({ table, weight }) {
  const fixedCodes = new Set(Object.values(table).flatMap((entry) => (Array.isArray(entry) ? [entry[1]] : [])));
  let next = FIRST_CODE;
  const takeCode = () => {
    while (fixedCodes.has(next)) next += 1;
    return next++;
  };
  return Promise.all(
    Object.entries(table).map(async ([name, entry]) => {
      const [drawing, code] = Array.isArray(entry) ? entry : [entry, takeCode()];
      return { name, code, paths: await readDrawing(weight, drawing) };
    }),
  );
}

async function makeFont({ family }, glyphs) {
  const stream = new SVGIcons2SVGFontStream({
    fontName: family,
    fontHeight: EM,
    descent: DESCENT,
    normalize: true,
    fixedWidth: true,
    log: () => {},
  });
  const svgFont = text(stream);
  for (const { name, code, paths } of glyphs) {
    const drawing = Readable.from([
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${EM} ${EM}"><path d="${paths.join('')}"/></svg>`,
    ]);
    drawing.metadata = { name, unicode: [String.fromCodePoint(code)] };
    stream.write(drawing);
  }
  stream.end();
  // A fixed time, so that the same drawings give the same file.
  return closeLineGap(Buffer.from(svg2ttf(await svgFont, { ts: 0 }).buffer));
}

/**
 * svg2ttf asks for a gap of 9 % between lines, which only some systems leave: there an icon would be higher than wide.
 */
function closeLineGap(ttf) {
  const readRecord = (tag) => {
    const count = ttf.readUInt16BE(4);
    const records = Array.from({ length: count }, (_, index) => 12 + index * 16);
    const record = records.find((at) => ttf.toString('latin1', at, at + 4) === tag);
    return { record, start: ttf.readUInt32BE(record + 8), length: ttf.readUInt32BE(record + 12) };
  };
  const sum = (start, end) => {
    let total = 0;
    for (let at = start; at < end; at += 4) total = (total + ttf.readUInt32BE(at)) >>> 0;
    return total;
  };

  const metrics = readRecord('OS/2');
  ttf.writeInt16BE(0, metrics.start + 72);
  ttf.writeUInt32BE(sum(metrics.start, metrics.start + metrics.length), metrics.record + 4);

  const checksum = readRecord('head').start + 8;
  ttf.writeUInt32BE(0, checksum);
  ttf.writeUInt32BE((0xb1b0afba - sum(0, ttf.length)) >>> 0, checksum);
  return ttf;
}

function makeSelection({ family, toolName, prefix, setId }, glyphs) {
  const attrs = [{ fill: 'rgb(89, 89, 89)' }];
  return {
    IcoMoonType: 'selection',
    icons: glyphs.map(({ name, code, paths }, index) => ({
      icon: {
        paths,
        attrs: paths.map(() => attrs[0]),
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: [name],
      },
      attrs: paths.map(() => attrs[0]),
      properties: { order: index + 1, id: index, name, prevSize: 32, code },
      setIdx: 0,
      setId,
      iconIdx: index,
    })),
    height: EM,
    metadata: { name: toolName },
    preferences: {
      showGlyphs: true,
      showCodes: true,
      fontPref: {
        prefix,
        metadata: { fontFamily: family, majorVersion: 1, minorVersion: 0 },
        metrics: { emSize: EM, baseline: (DESCENT / EM) * 100, whitespace: 50 },
      },
    },
  };
}

const glyphMaps = {};
await mkdir(new URL('assets/fonts/', root), { recursive: true });
for (const font of fonts) {
  const glyphs = await readGlyphs(font);
  await writeFile(new URL(`assets/fonts/${font.family}.ttf`, root), await makeFont(font, glyphs));
  const selection = makeSelection(font, glyphs);
  await writeFile(new URL(`assets/fonts/${font.family}.selection.json`, root), `${JSON.stringify(selection)}\n`);
  glyphMaps[font.kind] = Object.fromEntries(
    selection.icons.map(({ properties }) => [properties.name, properties.code]),
  );
  console.log(`${font.family}: ${glyphs.length} glyphs`);
}
await writeFile(
  new URL('src/ui/icons/glyphMaps.generated.ts', root),
  `// Made by scripts/make-icon-fonts.mjs together with the fonts.\nexport const glyphMaps = ${JSON.stringify(glyphMaps, null, 2)};\n`,
);
