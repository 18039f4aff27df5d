import { envConfig } from '@/core/config';
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import { ORDER_TYPES } from '@/data/rules/orderTables';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { openExternal } from '@/platform/openExternal';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { BnbContactOptions } from '../detail/BnbContactOptions';
import { OrderSummaryHeader, type OrderSummaryHeaderProps } from '../detail/OrderSummaryHeader';
import { openProduct } from '../detail/openProduct';
import {
  AddressRow,
  BnbContent,
  Button,
  Container,
  imageStyle,
  MapIcon,
  SubTitle,
  SubTitleWrapper,
  Title,
} from '../detail/orderHeader.styles';
import { useChoices } from '../detail/useChoices';
import { type FlashMessageRef, useCopy } from '../detail/useCopy';
import { type ShownOrder, useMemberOrderParams } from './memberOrder';

const STATUSES_WITH_CONTACTS: readonly string[] = [
  ORDER_TYPES.CONFIRMING,
  ORDER_TYPES.UNPAID,
  ORDER_TYPES.SUCCESS,
  ORDER_TYPES.PAST,
];

type MemberOrderBnbInfoProps = {
  flashMessageRef?: FlashMessageRef;
  coverImage?: string;
} & (
  | ({ showSummaryHeader?: true } & Omit<OrderSummaryHeaderProps, 'from' | 'isUpsellingItem'>)
  | { showSummaryHeader: false; data: ShownOrder }
);

/** The booked property, its address and the ways to reach it, below how the order stands. */
export function MemberOrderBnbInfo(props: MemberOrderBnbInfoProps) {
  const { data, flashMessageRef, coverImage = '' } = props;
  const { from } = useMemberOrderParams();
  const { bnb, orderStatus } = data;
  const showAddressChoices = useAddressChoices(data, flashMessageRef);

  return (
    <Container testID="order-property">
      {props.showSummaryHeader !== false && (
        <OrderSummaryHeader
          data={props.data}
          refetchOrderDetail={props.refetchOrderDetail}
          setOrderStatus={props.setOrderStatus}
          from={from}
        />
      )}
      <Button
        testID="order-property-link"
        style={({ pressed }) => pressed && { opacity: 0.5 }}
        onPress={() => {
          ZuRivivere.logEvent('go_view', { group: 'order_detail' });
          openProduct(bnb);
        }}
      >
        <BnbContent>
          <Title>{bnb.name}</Title>
          <PlaceHolderFastImage source={{ uri: coverImage }} defaultSource={DEFAULT_IMAGE.BNB} style={imageStyle} />
        </BnbContent>
      </Button>
      {!bnb.isActivity && (
        <>
          <Button testID="order-address" onPress={showAddressChoices}>
            <AddressRow>
              <SubTitleWrapper>
                <SubTitle>{bnb.address.multiLangFullAddress}</SubTitle>
              </SubTitleWrapper>
              <MapIcon />
            </AddressRow>
          </Button>
          {STATUSES_WITH_CONTACTS.includes(orderStatus) && <BnbContactOptions bnb={bnb} />}
        </>
      )}
    </Container>
  );
}

function useAddressChoices({ bnb }: ShownOrder, flashMessageRef: FlashMessageRef | undefined) {
  const { t, locale } = useLocale();
  const choose = useChoices();
  const copy = useCopy(flashMessageRef);
  const { multiLangFullAddress = '', localeAddress: address } = bnb.address;

  return () =>
    choose([
      { text: t('global.button.copy'), onChoose: () => copy(multiLangFullAddress) },
      // A driver there may read no other language.
      ...(locale === bnb.locale
        ? []
        : [
            {
              text: t('member.property_address_change_local'),
              onChoose: () => navigate(ROUTE_NAME_MAP.LOCALE_ADDRESS_MODAL, { address }),
            },
          ]),
      {
        text: t('success.button.open_google_map'),
        onChoose: () => openExternal(`${envConfig.MAP_SEARCH_URL}?q=${encodeURIComponent(multiLangFullAddress)}`),
      },
    ]);
}
