/*
 * Shows a modal titled after the error, whose single button closes the screen, and reports that
 * nothing is loading meanwhile.
 */
import { useLocale } from '@/core/locale';
import { useAppLoadingWhile } from '@/data/useAppLoading';
import { useScreen } from '@/navigation';
import { OVModal } from '@/ui/widgets/OVModal';
import { getFailureTitle } from '../getFailureTitle';

/** In place of a checkout that can't begin: the way back. */
export function DeadEnd({ error }: { error: unknown }) {
  const { t } = useLocale();
  const screen = useScreen();
  useAppLoadingWhile(false);
  return (
    <OVModal
      isVisible
      title={getFailureTitle(error, t)}
      message={t('alert.wording.unexpected_error')}
      positiveButton={{ text: t('common_confirm'), onPress: screen.close }}
    />
  );
}
