import { IconTrigger, IconTriggerWrapper } from '@/ui/popover';

/** A question mark, framed while its popover is open. */
export function PopoverTrigger({ isFocus = false }: { isFocus?: boolean }) {
  return (
    <IconTriggerWrapper isFocus={isFocus}>
      <IconTrigger />
    </IconTriggerWrapper>
  );
}
