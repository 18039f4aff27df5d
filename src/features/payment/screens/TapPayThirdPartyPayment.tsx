import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { envConfig } from '@/core/config';
import { store, useAppSelector } from '@/data/store';
import { cancelTransaction, failTransaction, passTransaction } from '@/data/store/order';
import { useRouteParams, useScreen, useSetRouteParams } from '@/navigation';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';
import { getBankFailure, readBankMessage, writePollingCall } from '../bankMessages';
import { useBackKey } from '../useBackKey';
import { ErrorPanel, ErrorText, Page } from './TapPayThirdPartyPayment.styles';

const CANCELED = 925;
const NO_CODE = 500;
const POLLING_DELAY_MS = 100;
const AGENCY_ADDRESSES = [envConfig.PAYMENT_API_URL, envConfig.API_URL, envConfig.WEB_API_URL, envConfig.WEB_DOMAIN];

/** The bank's page, on which the holder of a card says that it is really them. */
export function TapPayThirdPartyPayment() {
  const { orderPayment: given, channel = '', handleCancelTransaction } = useRouteParams('TapPayThirdPartyPayment');
  const screen = useScreen();
  const setRouteParams = useSetRouteParams();
  const { orderPayment: held, orderPaymentDetail } = useAppSelector(({ order }) => order);
  const [hasFailed, setHasFailed] = useState(false);
  const page = useRef<WebPageHandle>(null);

  const token = held?.paymentToken ?? given?.paymentToken;
  // The address leads to one attempt only, so it stays the same while the store moves on.
  const [address] = useState(held?.redirectUrl ?? '');

  // However this page closes, by a link too, the paying screen below hears of it, and then asks the server itself.
  const outcome = useRef(cancelTransaction(CANCELED));
  useEffect(() => {
    const { attempt } = store.getState().order;
    return () => {
      // Unless that screen has closed as well, and the store is for the next payment.
      if (store.getState().order.attempt === attempt) store.dispatch(outcome.current);
    };
  }, []);

  function leave(action: typeof outcome.current) {
    outcome.current = action;
    screen.close();
  }

  function receive(text: string) {
    const message = readBankMessage(text);
    const { recTradeId, status } = message.data ?? {};
    switch (message.action) {
      case 'initPayReturn':
        if (!recTradeId) return;
        setTimeout(() => {
          page.current?.runScript(writePollingCall({ memberId: orderPaymentDetail.member?.id, token, channel }));
        }, POLLING_DELAY_MS);
        return;
      case 'pollingOrderStatus':
        leave(passTransaction());
        return;
      case 'pollingOrderStatusError':
      case 'initPayReturnError':
        if (status === String(CANCELED)) leave(cancelTransaction(String(CANCELED)));
        else leave(failTransaction(getBankFailure(message) ?? NO_CODE));
    }
  }

  const cancelFromHeader = useEffectEvent(screen.close);
  const isHeaderReady = handleCancelTransaction !== undefined;
  useEffect(() => {
    if (!isHeaderReady) setRouteParams({ handleCancelTransaction: () => cancelFromHeader() });
  }, [isHeaderReady, setRouteParams]);
  useBackKey(screen.close);

  return (
    <Page testID="bank-page">
      <WebPage
        ref={page}
        source={address}
        isBankPage
        // The pages of card issuers show here too. They can't say that an order is paid, and never get its token.
        trustedAddresses={[address, ...AGENCY_ADDRESSES]}
        onMessage={receive}
        onError={() => setHasFailed(true)}
      />
      {!!hasFailed && (
        <ErrorPanel>
          <ErrorText>Error</ErrorText>
        </ErrorPanel>
      )}
    </Page>
  );
}
