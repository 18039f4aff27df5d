import { type ReactNode, useState } from 'react';

import { ShowMoreButton } from '@/ui/widgets/ShowMoreButton';

type ShowMoreSectionProps = {
  /** An item that draws nothing counts too. */
  children: readonly ReactNode[];
  limit?: number;
};

/** The first items of a list, and the others on request. */
export function ShowMoreSection({ children, limit = 1 }: ShowMoreSectionProps) {
  const [isShowMore, setIsShowMore] = useState(false);
  const isLong = children.length > limit;
  const shown = isShowMore ? children : children.slice(0, limit);
  return (
    <>
      {shown}
      {isLong && <ShowMoreButton isShowMore={isShowMore} onPress={() => setIsShowMore(!isShowMore)} />}
    </>
  );
}
