import type { Guest } from './journey.ts';

/** On the payment screen; a press on its button then pays. */
export async function fillCard({ page, shown }: Guest, number: string): Promise<void> {
  await shown('cardMonth').click();
  await page.getByTestId('picker-12-11').click();
  // The second year on offer: around New Year this machine may have another one than the browser.
  await shown('cardYear').click();
  await page.getByTestId(/^picker-\d+-1$/).click();
  await shown('cardNumber').fill(number);
  await shown('cardCcv').fill('123');
  await shown('cardHolderNameEn').fill('ANN HO');
  await shown('cardHolderEmail').fill('ann@example.test');
}
