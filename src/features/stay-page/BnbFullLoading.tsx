import { SkeletonLoading } from '@/ui/widgets/SkeletonLoading';
import { Fill, StayName } from './BnbFullLoading.styles';
import { staySkeleton } from './staySkeleton';

/** Stands in for a stay page until there is a stay. Who pressed a card sees at once which stay is coming. */
export function BnbFullLoading({ name = '' }: { name?: string }) {
  return (
    <Fill testID="stay-loading">
      <SkeletonLoading source={staySkeleton} />
      <StayName numberOfLines={1}>{name}</StayName>
    </Fill>
  );
}
