import { useLocale } from '@/core/locale';
import type { ApiStatus } from '@/data/http';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { getAuthErrorMessages } from './authErrorMessages';

/** Why the last login or registration was refused. */
export function AuthError({ error }: { error: ApiStatus }) {
  const { t } = useLocale();
  return (
    <ErrorMessage isShow style={{ marginTop: 16 }}>
      {t(getAuthErrorMessages(String(error.code)))}
    </ErrorMessage>
  );
}
