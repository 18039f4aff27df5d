import type { AnimationObject } from 'lottie-react-native';

import { colors } from '@/ui/tokens';

type Keyframe = { t: number; s: number[] };
type Shape = {
  width: number;
  height: number;
  x: number;
  y: number;
  radius: number;
  color: string;
  opacity: Keyframe[];
};

const still = (value: number | number[]) => ({ a: 0, k: value });

function toShares(color: string): number[] {
  return [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16) / 255);
}

function toLayer({ width, height, x, y, radius, color, opacity }: Shape, index: number, frames: number) {
  const ease = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };
  return {
    ty: 4,
    ind: index + 1,
    nm: `shape ${index + 1}`,
    ip: 0,
    op: frames,
    st: 0,
    sr: 1,
    bm: 0,
    ks: {
      o: { a: 1, k: opacity.map((frame) => ({ ...ease, ...frame })) },
      r: still(0),
      p: still([x + width / 2, y + height / 2, 0]),
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
    },
    shapes: [
      {
        ty: 'gr',
        nm: 'box',
        it: [
          { ty: 'rc', d: 1, s: still([width, height]), p: still([0, 0]), r: still(radius) },
          { ty: 'fl', c: still([...toShares(color), 1]), o: still(100), r: 1 },
          { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
        ],
      },
    ],
  };
}

function makeAnimation(name: string, size: [number, number], fps: number, frames: number, shapes: Shape[]) {
  const [w, h] = size;
  const layers = shapes.map((shape, index) => toLayer(shape, index, frames));
  return { v: '5.5.2', nm: name, fr: fps, ip: 0, op: frames, w, h, ddd: 0, assets: [], layers } as AnimationObject;
}

/** Three dots that light up one after the other. */
function makeDots(color: string): AnimationObject {
  const shapes = [0, 1, 2].map((dot) => ({
    width: 7,
    height: 7,
    x: dot * 13,
    y: 0,
    radius: 3.5,
    color,
    opacity: [
      { t: 0, s: [20] },
      { t: 6 + dot * 6, s: [100] },
      { t: 18 + dot * 6, s: [20] },
      { t: 36, s: [20] },
    ],
  }));
  return makeAnimation('dots', [33, 7], 30, 36, shapes);
}

export const DOT_ANIMATIONS = {
  error06: makeDots(colors.danger[6]),
  neutral01: makeDots(colors.neutral[1]),
  neutral08: makeDots(colors.neutral[8]),
  primary06: makeDots(colors.primary[6]),
};

/** Grey boxes, given as x, y, width and height on a page of 390 × 952, that breathe until the content is there. */
export function makeSkeletonAnimation(boxes: [x: number, y: number, width: number, height: number][]): AnimationObject {
  const shapes = boxes.map(([x, y, width, height]) => ({
    width,
    height,
    x,
    y,
    radius: 4,
    color: colors.neutral[3],
    opacity: [
      { t: 0, s: [100] },
      { t: 6, s: [45] },
      { t: 12, s: [100] },
    ],
  }));
  return makeAnimation('skeleton', [390, 952], 6, 12, shapes);
}

/** For pages of one product: the gallery, the tabs, the name and the first blocks. */
export const detailPageSkeletonAnimation = makeSkeletonAnimation([
  [0, 0, 390, 260],
  [16, 276, 80, 20],
  [112, 276, 80, 20],
  [208, 276, 80, 20],
  [304, 276, 70, 20],
  [16, 328, 280, 28],
  [16, 368, 160, 20],
  [16, 424, 358, 16],
  [16, 448, 358, 16],
  [16, 472, 220, 16],
  [16, 528, 358, 140],
  [16, 684, 358, 140],
]);
