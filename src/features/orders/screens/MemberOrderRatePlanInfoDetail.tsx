import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { Page } from '../textPage.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MemberOrderRatePlanInfoDetail: { paidItem?: { name?: string; description?: string; count?: number } };
  }
}

/** What an extra of the booked plan is. */
export function MemberOrderRatePlanInfoDetail() {
  const { paidItem } = useRouteParams(ROUTE_NAME_MAP.MEMBER_ORDER_RATE_PLAN_INFO_DETAIL);
  return (
    <Page>
      <Order.Container>
        <Order.Content>
          <Order.Block>
            <Order.TitleWrapperRow>
              <Order.Title>{paidItem?.name}</Order.Title>
            </Order.TitleWrapperRow>
            <Order.TitleWrapperRow>
              <Order.SubTitle>{paidItem?.description}</Order.SubTitle>
            </Order.TitleWrapperRow>
          </Order.Block>
        </Order.Content>
      </Order.Container>
    </Page>
  );
}
