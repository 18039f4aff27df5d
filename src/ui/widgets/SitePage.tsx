import { useEffect, useRef, useState } from 'react';

import { useLocale } from '@/core/locale';
import { reachability } from '@/platform/reachability';
import { WebPage, type WebPageHandle, type WebPageProps } from '@/platform/WebPage';
import { NoResultPage } from './NoResultPage';
import { Cover, Wrapper } from './SitePage.styles';

const OFFLINE: readonly string[] = ['none', 'unknown'];

type SitePageProps = Omit<WebPageProps, 'ref' | 'onError' | 'onAddressChange'> & {
  /** The page has gone on to another address; `stop` ends its loading. */
  onAddressChange?: (address: string, stop: () => void) => void;
  testID?: string;
};

/** A page of the agency's web site, or what the app says when there is no connection or the page fails. */
export function SitePage({ onAddressChange, testID, ...page }: SitePageProps) {
  const { t } = useLocale();
  const [connection, setConnection] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const view = useRef<WebPageHandle>(null);
  useEffect(() => reachability.subscribe(({ type }) => setConnection(type ?? '')), []);

  return (
    <Wrapper testID={testID}>
      <WebPage
        {...page}
        ref={view}
        onError={() => setHasFailed(true)}
        onAddressChange={(address) => onAddressChange?.(address, () => view.current?.stop())}
      />
      {!!hasFailed && (
        <Cover>
          <NoResultPage
            image={require('../../../assets/images/error.png')}
            title={t('error_msg.title.unknown_error')}
            subtitle={t('error_msg.desc.return_to_the_correct_page')}
            onPress={() => {
              setHasFailed(false);
              view.current?.reload();
            }}
          />
        </Cover>
      )}
      {OFFLINE.includes(connection) && (
        <Cover>
          <NoResultPage
            image={require('../../../assets/images/no_internet.png')}
            title={t('error_msg.title.no_internet_connection')}
            subtitle={t('error_msg.desc.plz_check_connection')}
          />
        </Cover>
      )}
    </Wrapper>
  );
}
