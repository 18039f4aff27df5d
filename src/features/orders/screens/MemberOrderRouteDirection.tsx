import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { Page } from '../textPage.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MemberOrderRouteDirection: { trafficDescription?: string };
  }
}

/** How to get to the booked property. */
export function MemberOrderRouteDirection() {
  const { trafficDescription } = useRouteParams(ROUTE_NAME_MAP.MEMBER_ORDER_ROUTE_DIRECTION);
  return (
    <Page>
      <Order.Container>
        <Order.Content>
          <Order.Block>
            <Order.TitleWrapperRow>
              <Order.SubTitle>{trafficDescription}</Order.SubTitle>
            </Order.TitleWrapperRow>
          </Order.Block>
        </Order.Content>
      </Order.Container>
    </Page>
  );
}
