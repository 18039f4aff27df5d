import { makeSkeletonAnimation } from '@/ui/widgets/animations';

const CARD_HEIGHT = 212;

/** The outline of some order cards. */
export const orderListSkeleton = makeSkeletonAnimation(
  [0, 1, 2, 3].flatMap((card) => {
    const top = card * CARD_HEIGHT;
    return [
      [16, top + 16, 120, 14],
      [16, top + 44, 240, 20],
      [326, top + 44, 48, 48],
      [16, top + 76, 180, 16],
      [16, top + 136, 250, 44],
      [314, top + 136, 60, 44],
    ] as [number, number, number, number][];
  }),
);
