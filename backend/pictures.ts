/** Draws the sample data's pictures: a small scene whose colours and details follow from the address. */
export function draw(path: string): string {
  // For "hotel/400xauto/3.svg" the motif is "hotel" and the size "400xauto". The size may stand at
  // any place in the path; without one it counts as "autoxauto".
  const parts = path.split('/');
  const size = parts.find((part) => /^(\d+|auto)xauto$/.test(part)) ?? 'autoxauto';
  const [motif = 'city'] = parts;
  // The size is left out of the seed, so one picture shows the same scene at each size it is asked
  // for.
  const random = randomFrom(parts.filter((part) => part !== size).join('/'));
  // These are the units the scene draws in, not the size on the page. The scenes place their
  // shapes at fixed coordinates, so a motif must keep the canvas it was drawn for.
  const [width, height] = motif === 'banner' ? [720, 240] : SQUARE.has(motif) ? [300, 300] : [400, 300];
  // `parseInt` stops at the "x", so "400xauto" gives 400. An automatic width becomes 750, since no
  // canvas here is wider than that.
  const shown = size.startsWith('auto') ? Math.max(width, 750) : Number.parseInt(size, 10);

  // The app shows pictures of extras whole, in a wide box.
  const ratio = parts.at(-1) === 'wide.svg' ? 9 / 16 : height / width;

  // Takes the first number from the sequence. Another call before this one would shift the numbers
  // that follow and so change the pictures of existing addresses.
  const hue = SKIES[Math.floor(random() * SKIES.length)]!;
  // An unknown motif gets the city, which fits because its canvas is 400 by 300 as well.
  const scene = SCENES[motif] ?? SCENES.city!;
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${shown}" height="${Math.round(shown * ratio)}"`,
    ` viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice">`,
    scene({ width, height, hue, random }),
    '</svg>',
  ].join('');
}

/** Gives an icon the ground and the two colours of the home screen's own. */
export function colourIcon(svg: string): string {
  // The whole opening tag is replaced, so the icon loses its own size and colours. The view box
  // runs from -44 to 300, which leaves a margin of 44 around a drawing of 256 by 256. The ground
  // has to follow the tag directly, or it would cover the icon. Parts marked with an opacity of
  // 0.2 get the second colour in full strength.
  return svg
    .replace(
      /^<svg[^>]*>/,
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-44 -44 344 344" fill="#1e9fd2">${box(-44, -44, 344, 344, '#e6f9ff')}`,
    )
    .replaceAll('opacity="0.2"', 'fill="#ffc46b"');
}

/**
 * Motifs with a canvas of 300 by 300; their scenes count on it.
 */
const SQUARE = new Set(['member', 'qr']);

// Noon, morning, evening and dusk.
const SKIES = [205, 214, 198, 222, 190, 28, 14, 262];

/**
 * What a scene has to draw with. `width` and `height` are units of the view box, and `random` is
 * the one sequence of the whole picture, so the order in which a scene and its helpers call it
 * decides how the picture looks.
 */
interface Canvas {
  width: number;
  height: number;
  /**
   * In degrees. Scenes add to it freely, as `tone` brings it back below 360.
   */
  hue: number;
  random: () => number;
}
type Scene = (canvas: Canvas) => string;

/**
 * Turns a text into a repeatable sequence: equal texts give equal numbers, which keeps a picture
 * the same from one request to the next. Each letter is mixed into a state of 32 bits, so the
 * order of the letters matters too.
 */
function randomFrom(text: string): () => number {
  let state = 2166136261;
  for (const letter of text) state = Math.imul(state ^ letter.codePointAt(0)!, 16777619);
  return () => {
    // The sum may leave the range of 32 bits, but the bit operators bring it back at the next use.
    // Adding a constant also keeps a state of 0 from staying 0.
    state = Math.imul(state ^ (state >>> 15), 2246822519) + 0x9e3779b9;
    // `>>> 0` makes the number unsigned, and dividing by 2 to the 32nd keeps it from 0 up to but
    // not including 1. An index such as `Math.floor(random() * SKIES.length)` therefore stays
    // inside its list.
    return ((state ^ (state >>> 13)) >>> 0) / 4294967296;
  };
}

/**
 * Rounds before it wraps, so 359.6 becomes 0 and not 360. A hue of 262 + 180 = 442 becomes 82.
 */
const tone = (hue: number, saturation: number, light: number) =>
  `hsl(${Math.round(hue) % 360} ${saturation}% ${light}%)`;
const box = (x: number, y: number, width: number, height: number, fill: string, round = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${fill}"/>`;
const dot = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const shape = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

/**
 * Fills the whole canvas and so has to come first in a scene. The id of the gradient follows from
 * the hue, as do its colours, so two pictures on one page that share an id also share the
 * gradient. The sun takes two random numbers and stays between 20 and 80 % of the width.
 */
function sky({ width, height, hue, random }: Canvas): string {
  const id = `s${hue}`;
  return [
    `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${tone(hue, 62, 62)}"/>`,
    `<stop offset="1" stop-color="${tone(hue + 40, 80, 88)}"/></linearGradient>`,
    box(0, 0, width, height, `url(#${id})`),
    dot(width * (0.2 + random() * 0.6), height * (0.2 + random() * 0.15), height * 0.09, '#fff8e1'),
  ].join('');
}

/**
 * Three ridges from back to front, each lower and darker than the one before and drawn over it.
 * `top` is the share of the height where the first begins: 0.5 of 300 gives 150, then 189 and 228.
 */
function hills({ width, height, hue, random }: Canvas, top = 0.5): string {
  return [0, 1, 2]
    .map((layer) => {
      const y = height * (top + layer * 0.13);
      // Heights count downwards in SVG, so subtracting lifts the curve, by up to 22 % of the
      // height. Each ridge calls this twice.
      const lift = () => y - random() * height * 0.22;
      const d = `M0 ${y}Q${width * 0.2} ${lift()} ${width * 0.42} ${y}T${width * 0.78} ${lift() + 20}T${width} ${y}V${height}H0Z`;
      return shape(d, tone(150 - (hue % 50), 30, 58 - layer * 12));
    })
    .join('');
}

/**
 * Built in layers like the hills, but without random numbers. Each wave is a quarter of the width,
 * so the four reach the right edge exactly, and `t` mirrors the curve so that crests and troughs
 * alternate.
 */
function sea({ width, height, hue }: Canvas, top = 0.62): string {
  return [0, 1, 2]
    .map((layer) => {
      const y = height * (top + layer * 0.13);
      return shape(
        `M0 ${y}q${width / 8} -9 ${width / 4} 0t${width / 4} 0t${width / 4} 0t${width / 4} 0V${height}H0Z`,
        tone(195 + (hue % 25), 62, 62 - layer * 12),
      );
    })
    .join('');
}

/**
 * `x` is the left edge and `ground` the foot of the wall; the size follows from the windows. Five
 * floors on a ground of 264 put the top at 264 - 130 - 14 = 120, and four columns make a width of
 * 100. The roof juts out by 4 on both sides.
 */
function building(
  x: number,
  ground: number,
  columns: number,
  floors: number,
  hue: number,
  random: () => number,
): string {
  const width = columns * 22 + 12;
  const top = ground - floors * 26 - 14;
  let windows = '';
  for (let floor = 0; floor < floors; floor += 1) {
    for (let column = 0; column < columns; column += 1) {
      // Each window takes one random number, and about two in three are lit. A different number of
      // windows thus changes what is drawn after this building.
      const light = random() > 0.35 ? '#ffe9a8' : tone(hue, 30, 42);
      windows += box(x + 9 + column * 22, top + 12 + floor * 26, 13, 15, light, 2);
    }
  }
  return (
    box(x, top, width, ground - top, tone(hue, 32, 90), 4) +
    box(x - 4, top - 5, width + 8, 9, tone(hue, 45, 45), 3) +
    windows
  );
}

/**
 * `size` is the height of the trunk. The crown reaches from 0.65 to 1.75 times that height, so it
 * hides the top of the trunk and the tree is taller than its size says.
 */
function tree(x: number, ground: number, size: number): string {
  return box(x - 2, ground - size, 4, size, '#7a5640') + dot(x, ground - size * 1.2, size * 0.55, '#4f8f62');
}

/**
 * The keys are the first parts of the addresses. In each scene later shapes cover earlier ones, so
 * the list runs from the background to the front.
 */
const SCENES: Record<string, Scene> = {
  /** Looks like a code to scan, but holds nothing. */
  qr: ({ random }) => {
    // 25 cells of 12 units fill the 300 of the canvas in both directions.
    const cells = Array.from({ length: 25 * 25 }, (_, cell) =>
      random() < 0.5 ? box((cell % 25) * 12, Math.floor(cell / 25) * 12, 12, 12, '#000') : '',
    );
    // Drawn after the cells to cover them. Each mark is 84 wide, so 216 + 84 = 300 ends at the
    // edge. The white frame starts 12 earlier, at 204, except where the mark lies at 0 and has no
    // room on that side.
    const corners = [
      [0, 0],
      [216, 0],
      [0, 216],
    ].map(([x = 0, y = 0]) =>
      [
        box(x && x - 12, y && y - 12, 96, 96, '#fff'),
        box(x, y, 84, 84, '#000'),
        box(x + 12, y + 12, 60, 60, '#fff'),
        box(x + 24, y + 24, 36, 36, '#000'),
      ].join(''),
    );
    return [box(0, 0, 300, 300, '#fff'), ...cells, ...corners].join('');
  },
  hotel: (canvas) => {
    const { hue, random } = canvas;
    // Four to seven columns. Half of their 22 units each is 11, so `x` keeps the house near the
    // middle at any width, and the trees move with its sides.
    const columns = 4 + Math.floor(random() * 4);
    const x = 200 - columns * 11;
    return [
      sky(canvas),
      hills(canvas, 0.58),
      box(0, 262, 400, 38, tone(hue + 90, 22, 72)),
      building(x, 264, columns, 4 + Math.floor(random() * 3), hue + 180, random),
      box(188, 240, 24, 24, tone(hue + 180, 50, 30), 3),
      tree(x - 30, 266, 34),
      tree(x + columns * 22 + 44, 266, 42),
    ].join('');
  },
  villa: (canvas) =>
    [
      sky(canvas),
      sea(canvas, 0.5),
      box(0, 232, 400, 68, '#ead9bd'),
      shape('M96 160L200 108L304 160Z', tone(canvas.hue + 200, 45, 38)),
      box(112, 158, 176, 78, '#fff7ea', 3),
      box(130, 176, 60, 60, '#a9d5e8', 3),
      box(206, 176, 64, 36, '#ffe2a0', 3),
      box(116, 250, 190, 26, '#58bfd6', 13),
      tree(60, 240, 52),
      tree(344, 240, 44),
    ].join(''),
  room: ({ hue, random }) => {
    const wall = tone(hue, 34, 88);
    // Half the colour circle away from the wall, so that the cover stands out against it.
    const cover = tone(hue + 180 + random() * 40, 40, 56);
    return [
      box(0, 0, 400, 300, wall),
      box(0, 226, 400, 74, tone(30, 34, 68)),
      box(252, 36, 112, 104, '#bfe3f2', 4),
      shape('M252 118q30 -34 58 -10t54 -6V140H252Z', '#7fb58c'),
      box(48, 50, 62, 46, tone(hue + 60, 45, 70), 3),
      box(40, 132, 236, 60, tone(hue, 30, 46), 10),
      box(40, 176, 250, 66, '#fffdf8', 10),
      box(40, 196, 250, 56, cover, 10),
      box(58, 158, 78, 32, '#fff', 9),
      box(150, 158, 78, 32, '#fff', 9),
      box(312, 188, 46, 54, tone(30, 30, 44), 4),
      shape('M320 160L350 160L358 186H312Z', '#ffe2a0'),
    ].join('');
  },
  bath: (canvas) =>
    [
      sky(canvas),
      hills(canvas, 0.4),
      `<ellipse cx="200" cy="238" rx="170" ry="50" fill="#8b8b86"/><ellipse cx="200" cy="232" rx="148" ry="38" fill="#8fd3d1"/>`,
      [130, 200, 270]
        .map(
          (x) =>
            `<path d="M${x} 206q-14 -18 0 -34t0 -34" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-opacity=".75"/>`,
        )
        .join(''),
      tree(40, 232, 50),
      tree(362, 232, 40),
    ].join(''),
  bathroom: ({ hue }) =>
    [
      box(0, 0, 400, 300, tone(hue, 30, 90)),
      box(0, 216, 400, 84, tone(hue, 12, 74)),
      box(266, 52, 84, 96, '#bfe3f2', 42),
      box(254, 176, 108, 20, '#fff', 6) + box(300, 196, 16, 60, '#fff'),
      box(44, 120, 6, 70, '#9aa0a6', 3) + box(44, 120, 34, 6, '#9aa0a6', 3),
      box(30, 182, 196, 76, '#fff', 30) + box(44, 182, 168, 12, '#8fd3d1', 6),
    ].join(''),
  // The middle of each bite lies within 50 across and 40 down from the centre, with a radius below
  // 24, so none leaves the outer plate.
  food: ({ hue, random }) =>
    [
      box(0, 0, 400, 300, tone(30, 38, 72)),
      `<ellipse cx="200" cy="150" rx="132" ry="106" fill="#fffdf8"/><ellipse cx="200" cy="150" rx="100" ry="78" fill="${tone(hue, 30, 92)}"/>`,
      Array.from({ length: 11 }, () =>
        dot(150 + random() * 100, 110 + random() * 80, 12 + random() * 12, tone(random() * 130, 66, 56)),
      ).join(''),
      box(30, 60, 8, 190, '#8a5a3c', 4) + box(46, 60, 8, 190, '#8a5a3c', 4),
    ].join(''),
  // Uses neither hue nor random numbers, so it looks the same for each address.
  drink: () =>
    [
      box(0, 0, 400, 300, '#f3dcc0') + box(0, 228, 400, 72, '#b98a5e'),
      shape('M152 72H248L234 240H166Z', '#fff'),
      shape('M159 112H241L231 233H169Z', '#f6a84b'),
      box(180, 134, 28, 28, '#fbd59a', 5) + box(200, 172, 24, 24, '#fbd59a', 5),
      dot(246, 84, 26, '#f6c945') + dot(246, 84, 19, '#fdeaa0'),
      '<path d="M196 214L222 48" stroke="#e8694a" stroke-width="7" stroke-linecap="round"/>',
    ].join(''),
  gear: ({ hue }) =>
    [
      box(0, 0, 400, 300, '#dfe8dc'),
      '<path d="M84 66V246M116 66V246" stroke="#5f6b76" stroke-width="6" stroke-linecap="round"/>',
      box(78, 56, 12, 40, '#2f4858', 5) + box(110, 56, 12, 40, '#2f4858', 5),
      shape('M176 78Q200 52 224 78L264 108L248 206L232 200V240H168V200L152 206L136 108Z', tone(hue, 70, 58)),
      box(198, 84, 4, 156, '#fff'),
      '<circle cx="318" cy="150" r="34" fill="none" stroke="#2f4858" stroke-width="10"/>',
      box(300, 168, 36, 28, '#2f4858', 6) + dot(318, 182, 9, '#ffe9a8'),
    ].join(''),
  // Six houses, each 2 * 22 + 12 = 56 wide and 68 apart, leave gaps of 12. With at most nine
  // floors the highest wall starts at 300 - 234 - 14 = 52 and stays inside the canvas.
  city: (canvas) =>
    sky(canvas) +
    [0, 1, 2, 3, 4, 5]
      .map((index) =>
        building(
          index * 68 - 6,
          300,
          2,
          3 + Math.floor(canvas.random() * 7),
          canvas.hue + 170 + index * 9,
          canvas.random,
        ),
      )
      .join(''),
  nature: (canvas) =>
    sky(canvas) +
    shape('M30 230L150 70L260 230Z', tone(canvas.hue + 210, 24, 52)) +
    shape('M150 70L122 108L146 98L160 112L178 108Z', '#fff') +
    hills(canvas, 0.64) +
    [50, 90, 300, 350].map((x) => tree(x, 262, 30)).join(''),
  ski: (canvas) =>
    [
      sky(canvas),
      shape('M-40 260L110 76L220 200L300 112L440 260Z', tone(canvas.hue, 34, 70)),
      shape('M110 76L62 135L96 122L112 140L134 120L166 138ZM300 112L262 154L290 144L306 158L336 150Z', '#fff'),
      shape('M0 178Q190 176 400 262V300H0Z', '#fff'),
      tree(44, 192, 40) + tree(84, 194, 30) + tree(350, 258, 44),
      '<path d="M144 212L258 244M202 228L184 202L208 180L244 202" fill="none" stroke="#c8453a" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>',
      dot(220, 158, 15, '#2f4858'),
    ].join(''),
  // Ten cabins, 36 degrees apart on a wheel with a radius of 88. `toFixed` keeps the path short
  // but gives text, which the unary plus turns back into numbers for `dot`.
  ticket: (canvas) => {
    const spokes = Array.from({ length: 10 }, (_, index) => {
      const angle = (index * Math.PI) / 5;
      const [x, y] = [200 + 88 * Math.cos(angle), 140 + 88 * Math.sin(angle)];
      return `<path d="M200 140L${x.toFixed(1)} ${y.toFixed(1)}" stroke="#fff" stroke-width="3"/>${dot(+x.toFixed(1), +y.toFixed(1), 13, tone(index * 36, 70, 62))}`;
    }).join('');
    return `${sky(canvas)}${hills(canvas, 0.72)}<path d="M200 140L150 282M200 140L250 282" stroke="#f4f4f4" stroke-width="9"/><circle cx="200" cy="140" r="88" fill="none" stroke="#fff" stroke-width="6"/>${spokes}`;
  },
  sport: (canvas) =>
    sky(canvas) +
    hills(canvas, 0.45) +
    sea(canvas, 0.68) +
    shape('M120 216Q200 258 290 212L276 240Q200 266 134 240Z', '#e8694a') +
    dot(190, 176, 12, '#f3c9a5') +
    box(180, 188, 20, 34, '#2f6f9f', 8) +
    '<path d="M150 232L250 168" stroke="#6b4a32" stroke-width="6" stroke-linecap="round"/>',
  tour: (canvas) =>
    sky(canvas) +
    hills(canvas, 0.6) +
    [0, 1, 2, 3]
      .map((floor) => {
        // Built from the ground up: each floor is 44 higher and 11 narrower on both sides than the
        // one below, and its wall covers the top of the roof beneath.
        const y = 232 - floor * 44;
        const half = 66 - floor * 11;
        return (
          box(200 - half + 16, y - 4, half * 2 - 32, 34, '#fff3df') +
          shape(
            `M${200 - half - 12} ${y}Q200 ${y - 12} ${200 + half + 12} ${y}L${200 + half - 14} ${y - 20}H${200 - half + 14}Z`,
            '#b5443a',
          )
        );
      })
      .join('') +
    box(197, 50, 6, 34, '#d9a441'),
  cruise: (canvas) =>
    [
      sky(canvas),
      sea(canvas, 0.6),
      shape('M44 196H356L326 244H78Z', '#fff'),
      box(88, 168, 218, 28, '#f3f6f9', 4) + box(112, 142, 168, 26, '#fff', 4),
      shape(`M150 142L158 104H190L186 142Z`, tone(canvas.hue, 65, 48)),
      shape(`M214 142L222 104H254L250 142Z`, tone(canvas.hue, 65, 48)),
      Array.from({ length: 11 }, (_, index) => dot(100 + index * 19, 182, 5, '#4d86a8')).join(''),
      box(70, 226, 270, 6, tone(canvas.hue, 65, 48)),
      shape('M0 256q50 -9 100 0t100 0t100 0t100 0V300H0Z', '#2f7fa3'),
    ].join(''),
  // The body starts at -10, left of the canvas, so the train seems to come in from outside.
  rail: (canvas) =>
    [
      sky(canvas),
      hills(canvas, 0.5),
      box(0, 236, 400, 64, '#9aa0a6') + box(0, 244, 400, 5, '#5f6368'),
      shape('M-10 166H270Q350 168 384 226Q386 236 370 236H-10Z', '#fff'),
      shape('M-10 208H366Q378 222 376 230H-10Z', '#ee7b30'),
      shape('M288 178Q326 184 346 204H292Z', '#37536b'),
      Array.from({ length: 6 }, (_, index) => box(8 + index * 45, 180, 28, 18, '#37536b', 4)).join(''),
    ].join(''),
  esim: (canvas) =>
    sky(canvas) +
    box(136, 34, 128, 234, '#29323c', 20) +
    box(145, 48, 110, 206, tone(canvas.hue, 55, 82), 10) +
    box(172, 108, 56, 68, '#f3c35b', 8) +
    '<path d="M172 130H228M172 152H228M200 108V176" stroke="#a9802c" stroke-width="3"/>',
  // Made for the canvas of 720 by 240. The houses end at 148 and begin again at 560, which leaves
  // the middle open.
  banner: (canvas) =>
    sky(canvas) +
    hills(canvas, 0.55) +
    building(70, 214, 3, 4, canvas.hue + 180, canvas.random) +
    building(560, 214, 4, 3, canvas.hue + 200, canvas.random) +
    tree(190, 220, 40) +
    tree(520, 220, 46),
  // The hair takes its colour from the random numbers and the clothes from the hue, so members
  // with the same background can still differ.
  member: ({ hue, random }) =>
    box(0, 0, 300, 300, tone(hue, 45, 80)) +
    dot(150, 128, 62, '#f5cfae') +
    shape('M86 128Q84 58 150 56T214 128Q190 96 150 98T86 128Z', tone(random() * 40, 40, 28)) +
    dot(128, 134, 6, '#3c3030') +
    dot(172, 134, 6, '#3c3030') +
    '<path d="M130 158q20 16 40 0" fill="none" stroke="#a8604c" stroke-width="5" stroke-linecap="round"/>' +
    shape('M50 300Q60 204 150 204T250 300Z', tone(hue + 190, 45, 48)),
  plain: () =>
    box(0, 0, 400, 300, '#eceff1') +
    shape('M60 240L160 120L230 200L280 150L350 240Z', '#cfd8dc') +
    dot(270, 90, 26, '#cfd8dc'),
};
