import type { Page } from 'playwright-core';

/** Presses a choice of the action sheet, which takes no press until it has faded in and rests. */
export async function pressInSheet(page: Page, text: string): Promise<void> {
  const choice = page.getByText(text, { exact: true }).last();
  await page.waitForFunction(
    (start) => {
      for (let box: Element | null = start; box; box = box.parentElement) {
        if (getComputedStyle(box).opacity !== '1') return false;
      }
      return true;
    },
    await choice.elementHandle(),
  );
  await choice.click();
}
