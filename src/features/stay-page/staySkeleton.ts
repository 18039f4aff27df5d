import type { AnimationProps } from '@/platform/Animation';

const WIDTH = 390;
const HEIGHT = 844;
const FRAMES = 60;

type Box = [left: number, top: number, width: number, height: number];

// The photos, the tabs, the badge and some lines of text.
const BOXES: Box[] = [
  [0, 0, WIDTH, 260],
  [16, 280, 64, 12],
  [104, 280, 64, 12],
  [192, 280, 64, 12],
  [280, 280, 64, 12],
  [16, 328, 56, 20],
  [16, 400, 358, 40],
  [16, 456, 358, 16],
  [16, 484, 240, 16],
  [16, 532, 120, 20],
  [16, 568, 358, 160],
  [16, 752, 358, 16],
  [16, 780, 200, 16],
];

const still = (k: number | number[]) => ({ a: 0, k });

function toShape([left, top, width, height]: Box) {
  return {
    ty: 'gr',
    it: [
      { ty: 'rc', d: 1, s: still([width, height]), p: still([left + width / 2, top + height / 2]), r: still(0) },
      { ty: 'fl', c: still([0.91, 0.91, 0.91, 1]), o: still(100), r: 1 },
      { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
    ],
  };
}

const fadeTo = (t: number, value: number) => ({ t, s: [value], i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } });

/** The outline of a stay page, breathing while the stay loads. */
export const staySkeleton: AnimationProps['source'] = {
  v: '5.5.2',
  fr: 30,
  ip: 0,
  op: FRAMES,
  w: WIDTH,
  h: HEIGHT,
  nm: 'stay page',
  ddd: 0,
  assets: [],
  layers: [
    {
      ty: 4,
      ind: 1,
      ip: 0,
      op: FRAMES,
      st: 0,
      sr: 1,
      bm: 0,
      ks: {
        o: { a: 1, k: [fadeTo(0, 100), fadeTo(FRAMES / 2, 50), fadeTo(FRAMES, 100)] },
        r: still(0),
        p: still([0, 0, 0]),
        a: still([0, 0, 0]),
        s: still([100, 100, 100]),
      },
      shapes: BOXES.map(toShape),
    },
  ],
} as unknown as AnimationProps['source'];
