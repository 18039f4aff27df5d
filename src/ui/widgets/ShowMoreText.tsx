import { useState } from 'react';

import { ShowMoreButton } from './ShowMoreButton';
import { Content } from './ShowMoreText.styles';

export type ShowMoreTextProps = { text: string | number; limit?: number };

/** A long text starts cut after `limit` characters. */
export function ShowMoreText({ text, limit = 80 }: ShowMoreTextProps) {
  const [isShowMore, setIsShowMore] = useState(false);
  const whole = String(text);
  if (whole.length <= limit) return <Content>{whole}</Content>;
  return (
    <>
      <Content>{isShowMore ? whole : `${whole.slice(0, limit)}...`}</Content>
      <ShowMoreButton isShowMore={isShowMore} onPress={() => setIsShowMore(!isShowMore)} />
    </>
  );
}
