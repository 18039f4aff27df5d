import type { ReactNode } from 'react';

import { Description } from '@/features/rail-tickets/blocks/THSROrderNotification.styles';

type TextBlockWithEmptyLineProps = { children: ReactNode; disabledBottomEmptyLine?: boolean };

/** A paragraph inside a longer text, set apart by empty lines. */
export function TextBlockWithEmptyLine({ children, disabledBottomEmptyLine = false }: TextBlockWithEmptyLineProps) {
  return (
    <Description>
      {'\n\n'}
      {children}
      {!disabledBottomEmptyLine && '\n\n'}
    </Description>
  );
}
