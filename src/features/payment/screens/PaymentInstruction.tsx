/*
 * Turns the instructionKey route parameter into text through tServer and shows it on a scrolling
 * page; a missing key becomes an empty string.
 */
import { useLocale } from '@/core/locale';
import { useRouteParams } from '@/navigation';
import { Body, Page } from './PaymentInstruction.styles';

/** One text about a way to pay. */
export function PaymentInstruction() {
  const { tServer } = useLocale();
  const { instructionKey = '' } = useRouteParams('PaymentRestriction');
  return (
    <Page testID="payment-instruction">
      <Body>{tServer(instructionKey)}</Body>
    </Page>
  );
}
