import { useState } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import type { OVModalProps } from '@/ui/widgets/OVModal';

type Content = Pick<OVModalProps, 'title' | 'message' | 'negativeButton' | 'positiveButton'>;

/** The one dialog of a screen: `<OVModal {...dialog.props} />`. */
export function useDialog() {
  const { t } = useLocale();
  const [content, setContent] = useState<Content | null>(null);
  const close = () => setContent(null);
  return {
    props: { isVisible: content !== null, ...content },
    show: setContent,
    close,
    /** Something the guest only has to know. */
    tell: (message: string) =>
      setContent({
        title: t('alert.wording.headsup'),
        message,
        positiveButton: { text: t('global.button.confirm'), onPress: close },
      }),
    /** Whether to leave a payment that isn't done. */
    askToLeave: (onLeave: () => void, message: MessageKey = 'alert.wording.start_over') =>
      setContent({
        title: t('alert.wording.headsup'),
        message: t(message),
        negativeButton: { text: t('alert.button.leave'), onPress: onLeave },
        positiveButton: { text: t('alert.button.stay'), onPress: close },
      }),
  };
}

export type Dialog = ReturnType<typeof useDialog>;
