import * as Check from '@/ui/form/checkPage.styles';
import { Description } from './guestBlocks.styles';

/** A block's title, with what the supplier has to say about it. */
export function DescribedTitle({ title, description }: { title: string; description?: string }) {
  return (
    <>
      <Check.Title $hasSubTitle={!!description}>{title}</Check.Title>
      {!!description && (
        <Description>
          <Check.HTMLRenderer source={{ html: description }} />
        </Description>
      )}
    </>
  );
}
