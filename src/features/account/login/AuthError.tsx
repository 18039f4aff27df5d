import { useEffect } from 'react';

import { useLocale } from '@/core/locale';
import type { ApiStatus } from '@/data/http';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { announce } from '@/ui/widgets/announce';
import { getAuthErrorMessages } from './authErrorMessages';

/** Why the last login or registration was refused. */
export function AuthError({ error }: { error: ApiStatus }) {
  const { t } = useLocale();
  const reason = t(getAuthErrorMessages(String(error.code)));
  useEffect(() => announce(reason), [reason]);
  return (
    <ErrorMessage isShow style={{ marginTop: 16 }}>
      {reason}
    </ErrorMessage>
  );
}
