import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { Address, Wrapper } from './LocaleAddressModal.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    LocaleAddressModal: { address?: string };
  }
}

/** An address as people on the spot write it, to be held up to a driver. */
export function LocaleAddressModal() {
  const { address } = useRouteParams(ROUTE_NAME_MAP.LOCALE_ADDRESS_MODAL);
  return (
    <Wrapper testID="local-address">
      <Address>{address}</Address>
    </Wrapper>
  );
}
