/*
 * Shows the stay of an order that the caller has already loaded and passed whole through the
 * route, so nothing is fetched here. The shared detail frame gets the property but no passenger or
 * ticket counts.
 */
import { getPeopleCount } from '@/core/tracking';
import type { MemberOrderDetail } from '@/data/http';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { BaseTHSRUpsellingDetail } from '../BaseTHSRUpsellingDetail';
import { UpsellingMainOrderInfo } from '../preCheck/UpsellingMainOrderInfo';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    THSRUpsellingPreCheckDetail: { orderDetail: MemberOrderDetail };
  }
}

/** The order to which rail tickets are being added. */
export function THSRUpsellingPreCheckDetail() {
  const { orderDetail } = useRouteParams(ROUTE_NAME_MAP.THSR_UPSELLING_PRE_CHECK_DETAIL);
  // The defaults replace undefined dates with an empty string; a null would not be replaced.
  const { bnb, checkInDate = '', checkOutDate = '', checkOutHour, adultCount, childCount } = orderDetail;
  return (
    <BaseTHSRUpsellingDetail bnb={bnb}>
      <UpsellingMainOrderInfo
        checkInDate={checkInDate}
        checkOutDate={checkOutDate}
        peopleCount={getPeopleCount({ adultCount, childCount })}
        bnbType={bnb.bnbType}
        checkOutHour={checkOutHour}
      />
    </BaseTHSRUpsellingDetail>
  );
}
