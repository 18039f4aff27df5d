import { useLocale } from '@/core/locale';
import { useActionSheet } from '@/platform/useActionSheet';

export type Choice = { text: string; onChoose: () => void };

/** Lets a guest choose what to do from a sheet that can be closed without a choice. */
export function useChoices(): (choices: Choice[]) => void {
  const { t } = useLocale();
  const { showActionSheetWithOptions } = useActionSheet();
  return (choices) =>
    showActionSheetWithOptions(
      {
        options: [...choices.map(({ text }) => text), t('alert.button.cancel')],
        cancelButtonIndex: choices.length,
      },
      (index) => choices[index ?? choices.length]?.onChoose(),
    );
}
