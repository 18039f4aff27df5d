import type { RefObject } from 'react';

import { useLocale } from '@/core/locale';
import { clipboard } from '@/platform/clipboard';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';

export type FlashMessageRef = RefObject<FlashMessageHandle | null>;

/** Copies a text and says so on the screen's own layer, where it has one. */
export function useCopy(flashMessageRef: FlashMessageRef | undefined): (text: string) => void {
  const { t } = useLocale();
  return (text) => {
    clipboard.copy(text);
    flashMessageRef?.current?.showMessage({ type: 'success', message: t('alert.wording.copy_success') });
  };
}
