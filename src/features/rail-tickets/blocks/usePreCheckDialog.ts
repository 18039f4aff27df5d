/*
 * Keeps the props of one dialog in state and fills them either for a failed price request or for
 * the question whether to leave the screen. As both share the state, opening one replaces the
 * other. Before the first use `dialog` is an empty object.
 */
import { useState } from 'react';

import { useLocale } from '@/core/locale';
import { TRACKING_EVENT, ZuRivivere } from '@/core/tracking';
import { getErrorCode, getErrorMessage } from '@/data/http';
import { useScreen } from '@/navigation';
import type { OVModalProps } from '@/ui/widgets/OVModal';

/** The one dialog of a form in which trains are chosen, for `OVModal`. */
export function usePreCheckDialog() {
  const { t } = useLocale();
  const screen = useScreen();
  const [dialog, setDialog] = useState<OVModalProps>({});
  // Changes only the visibility: title, message and buttons stay, so the dialog does not lose its
  // content while it closes.
  const closeDialog = () => setDialog((shown) => ({ ...shown, isVisible: false }));

  // An error code is put behind the title, as in "Notice (1234)". An error without a message gets
  // the general text.
  function showPriceFailure(error: unknown) {
    const code = getErrorCode(error);
    const title = t('alert.wording.headsup');
    setDialog({
      isVisible: true,
      title: code === undefined ? title : `${title} (${code})`,
      message: getErrorMessage(error) ?? t('alert.wording.unexpected_error'),
      positiveButton: { text: t('common_confirm'), onPress: closeDialog },
    });
  }

  function askToLeave() {
    ZuRivivere.logEvent(TRACKING_EVENT.THSR_PRE_CHECK_RETURN, { back_to_room_page: 'pre_check_thsr' });
    setDialog({
      isVisible: true,
      title: t('alert.wording.headsup'),
      message: t('alert.wording.thsr_lose_info'),
      negativeButton: {
        text: t('alert.button.leave'),
        onPress: () => {
          closeDialog();
          screen.close();
        },
      },
      positiveButton: { text: t('activity_customer_info_page_alert_back_btn_stay'), onPress: closeDialog },
    });
  }

  return { dialog, showPriceFailure, askToLeave };
}
