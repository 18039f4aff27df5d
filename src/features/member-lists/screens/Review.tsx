import { useEffect, useRef, useState } from 'react';

import { useLocale } from '@/core/locale';
import { goBack, ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { reachability } from '@/platform/reachability';
import { showAlert } from '@/platform/showAlert';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';
import { NoResultPage } from '@/ui/widgets/NoResultPage';
import { promptRating } from '../blocks/promptRating';
import { readPageMessage } from '../readPageMessage';
import { Cover, Wrapper } from './Review.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    Review: { title?: string; source?: string };
  }
}

const OFFLINE: readonly string[] = ['none', 'unknown'];

// Makes the page look like a part of the app, and lets what it posts to its own window reach the app.
const SCRIPT = `try {
  document.body.style.fontFamily = 'sans-serif';
  document.querySelector('header')?.remove();
  const main = document.querySelector('main');
  if (main) main.style.paddingTop = 0;
  window.postMessage = (data) => window.ReactNativeWebView.postMessage(data);
} catch {}`;

/** The agency's review form, which tells the app when the member is done. */
export function Review() {
  const { t } = useLocale();
  const { source = '' } = useRouteParams(ROUTE_NAME_MAP.REVIEW);
  const [connection, setConnection] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const page = useRef<WebPageHandle>(null);
  useEffect(() => reachability.subscribe(({ type }) => setConnection(type ?? '')), []);

  function handleMessage(text: string) {
    const message = readPageMessage(text);
    if (message?.type === 'alert') {
      showAlert(typeof message.message === 'string' ? message.message : '');
      goBack();
    } else if (message?.type === 'done') {
      // The form closes first, so that the prompt is left over the screen below it.
      goBack();
      if (message.prompt === true) promptRating();
    }
  }

  return (
    <Wrapper testID="review-form">
      <WebPage
        ref={page}
        source={source}
        script={SCRIPT}
        onMessage={handleMessage}
        onError={() => setHasFailed(true)}
      />
      {!!hasFailed && (
        <Cover>
          <NoResultPage
            image={require('../../../../assets/images/error.png')}
            title={t('error_msg.title.unknown_error')}
            subtitle={t('error_msg.desc.return_to_the_correct_page')}
            onPress={() => {
              setHasFailed(false);
              page.current?.reload();
            }}
          />
        </Cover>
      )}
      {OFFLINE.includes(connection) && (
        <Cover>
          <NoResultPage
            image={require('../../../../assets/images/no_internet.png')}
            title={t('error_msg.title.no_internet_connection')}
            subtitle={t('error_msg.desc.plz_check_connection')}
          />
        </Cover>
      )}
    </Wrapper>
  );
}
