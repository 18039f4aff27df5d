import type { ReactElement } from 'react';

import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Popover } from './Popover';
import { QuestionTarget } from './Popover.styles';
import { POPOVER_TYPES, type PopoverType } from './popoverPlacement';

type QuestionPopoverProps = { contentComponent: ReactElement; type?: PopoverType };

/** A question mark that explains what it stands beside. */
export function QuestionPopover({ contentComponent, type = POPOVER_TYPES.CENTER_BOTTOM }: QuestionPopoverProps) {
  return (
    <Popover type={type} contentComponent={contentComponent}>
      <QuestionMark />
    </Popover>
  );
}

function QuestionMark() {
  return (
    <QuestionTarget testID="question-popover">
      <Icon name="question-circle" size={18} gapWidth={0} color={colors.primary[5]} />
    </QuestionTarget>
  );
}
