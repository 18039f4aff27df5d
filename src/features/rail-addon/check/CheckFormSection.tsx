/*
 * Frames one group of form fields: the title comes first and the children follow in the order
 * given.
 */
import type { ReactNode } from 'react';

import * as Check from '@/ui/form/checkPage.styles';

type CheckFormSectionProps = { title: string; testID: string; children: ReactNode };

export function CheckFormSection({ title, testID, children }: CheckFormSectionProps) {
  return (
    <Check.Section testID={testID}>
      <Check.Title>{title}</Check.Title>
      {children}
    </Check.Section>
  );
}
