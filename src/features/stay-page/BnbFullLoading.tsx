import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { Fill } from './BnbFullLoading.styles';
import { staySkeleton } from './staySkeleton';

/** Stands in for a stay page until there is a stay. */
export function BnbFullLoading() {
  return (
    <Fill testID="stay-loading">
      <SkeletonLoading source={staySkeleton} />
    </Fill>
  );
}
