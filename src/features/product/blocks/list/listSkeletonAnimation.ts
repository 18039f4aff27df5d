import type { AnimationProps } from '@/platform/Animation';
import listSkeleton from '../../listSkeleton.generated.json';

/** Plays while the first page of a list loads. */
export const listSkeletonAnimation: AnimationProps['source'] = listSkeleton;
