import { BnbCheckInInfo } from '@/features/stay-page/blocks/BnbCheckInInfo';
import { Description } from '@/features/stay-page/blocks/Description';
import { TranslationDisclaimer } from '@/features/stay-page/blocks/TranslationDisclaimer';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { BlockSpace } from '@/ui/widgets/detailPage';
import type { ShownOrder } from '../blocks/memberOrder';
import { Page } from '../textPage.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    MemberOrderReservationInfoDetail: { data: ShownOrder };
  }
}

/** How the booked property receives its guests. */
export function MemberOrderReservationInfoDetail() {
  const { data } = useRouteParams(ROUTE_NAME_MAP.MEMBER_ORDER_RESERVATION_INFO_DETAIL);
  const { bnb, houseRule, checkOutHour } = data;
  const country = getCountry(bnb.address);
  return (
    <Page testID="check-in-info">
      <BnbCheckInInfo
        checkInInfo={{ ...bnb.checkInInfo, checkOutTime: checkOutHour }}
        houseRule={houseRule}
        currency={bnb.currency ?? ''}
        receipt={bnb.invoiceType ?? ''}
        country={country}
        isAllowChild={bnb.isAllowChild}
        partnerNameHash={bnb.partnerNameHash}
      />
      <BlockSpace />
      <Description description={bnb.description} />
      <BlockSpace />
      <TranslationDisclaimer bnbCountry={country} />
    </Page>
  );
}

/** An order that was just paid has a flat address. */
const getCountry = (address: ShownOrder['bnb']['address']) =>
  typeof address.country === 'object' ? address.country : { id: 'countryId' in address ? (address.countryId ?? 0) : 0 };
