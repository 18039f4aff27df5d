/*
 * Shows a modal in place of the checkout, titled after the failure, with a single button that goes
 * back.
 */
import { useEffect } from 'react';

import { useLocale } from '@/core/locale';
import { useAppDispatch } from '@/data/store';
import { setAppLoading } from '@/data/store/app';
import { goBack } from '@/navigation';
import { OVModal } from '@/ui/widgets/OVModal';
import { getFailureTitle } from './getFailureTitle';

/** In place of a checkout that can't begin: the way back. */
export function DeadEnd({ error }: { error: unknown }) {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  // Loading may still be on from the attempt that failed. It is turned off after mounting, so that
  // it doesn't linger over the modal.
  useEffect(() => {
    dispatch(setAppLoading(false));
  }, [dispatch]);
  return (
    <OVModal
      isVisible
      title={getFailureTitle(error, t)}
      message={t('alert.wording.unexpected_error')}
      positiveButton={{ text: t('common_confirm'), onPress: goBack }}
    />
  );
}
