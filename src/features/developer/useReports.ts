import { useState } from 'react';

import { envConfig } from '@/core/config';
import { dateLibrary } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { appUpdates } from '@/platform/appUpdates';
import { errorReports } from '@/platform/errorReports';

export type Report = { message: string | null; severity?: 'primary' | 'error' };

const UPDATE_TEXTS = { true: 'Update available!', false: 'No new update available.' };

export const getMessage = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** What the tests of updates and of error reporting have last said. */
export function useReports() {
  const [update, setUpdate] = useState<Report>({ message: null });
  const [status, setStatus] = useState<'idle' | 'checking'>('idle');
  const [isUpdateAvailable, setIsUpdateAvailable] = useState(false);
  const [sentry, setSentry] = useState<Report>({ message: null });

  async function checkForUpdate() {
    setStatus('checking');
    setUpdate({ message: 'Checking for updates...', severity: 'primary' });
    try {
      const isAvailable = await appUpdates.check();
      setIsUpdateAvailable(isAvailable);
      setUpdate({ message: UPDATE_TEXTS[`${isAvailable}`], severity: 'primary' });
    } catch (error) {
      setUpdate({ message: `Error checking for updates: ${getMessage(error)}`, severity: 'error' });
    }
    setStatus('idle');
  }

  /** `send` gives what to say when it went well. */
  function tryReporting(what: string, failure: string, send: (text: string) => string) {
    const time = dateLibrary().format('YYYY-MM-DD HH:mm:ss');
    try {
      const message = send(`[Sentry Test] ${what} from ${envConfig.ENV} environment - ${time}`);
      setSentry({ message, severity: 'primary' });
    } catch (error) {
      setSentry({ message: `${failure}: ${getMessage(error)}`, severity: 'error' });
    }
  }

  return {
    update,
    status,
    isUpdateAvailable,
    sentry,
    checkForUpdate,
    testSentryException: () =>
      tryReporting('Exception', 'Error sending test exception', (text) => {
        errorReports.captureException(new Error(text));
        return 'Test exception sent successfully! Check Sentry dashboard.';
      }),
    testSentryMessage: () =>
      tryReporting('Message', 'Error sending test message', (text) => {
        errorReports.captureMessage(text);
        return 'Test message sent successfully! Check Sentry dashboard.';
      }),
    testZuRivivereError: () =>
      tryReporting('ZuRivivere.logError', 'Error testing ZuRivivere', (text) => {
        ZuRivivere.logError(new Error(text));
        const { IS_SHOW_EVENT } = envConfig;
        const outcome = IS_SHOW_EVENT ? 'Error logged to console only (not sent to Sentry).' : 'Error sent to Sentry!';
        return `ZuRivivere.logError called. IS_SHOW_EVENT: ${IS_SHOW_EVENT}. ${outcome}`;
      }),
  };
}
