import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { api, type CancelPreview } from '@/data/http';
import { rereadRefusedOrder } from '@/data/markOrdersStale';
import { asMember } from '@/data/memberToken';
import { useAppSelector } from '@/data/store';
import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { FormErrorProvider } from '@/ui/form/FormErrorContext';
import { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import { LoadFailure } from '@/ui/widgets/LoadFailure';
import { NativeLoading } from '@/ui/widgets/NativeLoading';
import { OVModal } from '@/ui/widgets/OVModal';
import { INITIAL_VALUES } from '../cancel/cancelForm';
import {
  Amount,
  AmountDivider,
  AmountLabel,
  AmountRow,
  Gap,
  Page,
  Paragraph,
  Scroller,
  Section,
  SectionText,
  Total,
  TotalLabel,
  TotalRow,
} from '../cancel/cancelPage.styles';
import { type CancelDialog, Form } from '../cancel/Form';
import { getRefundPolicyWording } from '../cancel/getRefundPolicyWording';
import { NonrefundableDatesList } from '../cancel/NonrefundableDatesList';
import { RefundAmountDescription } from '../cancel/RefundAmountDescription';
import { getRefundType, isUnconfirmedOrUnpaid, REFUND_TYPE } from '../cancel/refundTerms';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    OrderCancel: {
      orderId: string;
      /** The tab of the order list, or another place, that the order was opened from. */
      from?: string;
    };
  }
}

const FIELD_ORDER = Object.keys(INITIAL_VALUES);

/** What cancelling an order costs now, and the form that does it. */
export function OrderCancel() {
  const { orderId } = useRouteParams(ROUTE_NAME_MAP.ORDER_CANCEL);
  const token = useAppSelector(({ user }) => user.token);
  const preview = useQuery({
    queryKey: ['CancelPreview', orderId, token],
    queryFn: () => api.member.fetchCancelPreview(orderId, asMember(token)).catch(rereadRefusedOrder),
    // Each visit begins with what it costs by then.
    gcTime: 0,
  });

  // Asked for anew, it leaves the form as the guest has filled it.
  if (preview.data) return <Cancellation preview={preview.data.data} />;
  return preview.isFetching ? <NativeLoading /> : <LoadFailure onRetry={preview.refetch} />;
}

function Cancellation({ preview }: { preview: CancelPreview }) {
  const { t, formatMoney } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const [isModalVisible, setModalVisible] = useState(false);
  const [modalMessage, setModalMessage] = useState<CancelDialog>({});
  const { registerFieldRef, scrollToFirstError } = useFormErrorScroll();
  const scrollViewRef = useRef<ScrollViewInstance>(null);

  const { currency, finalPrice, nonrefundableDateRanges: ranges = [] } = preview;
  const refundType = getRefundType(preview);
  const wording = getRefundPolicyWording(preview, refundType, { t, formatMoney });
  const hasRanges =
    refundType === REFUND_TYPE.PARTIAL_REFUND && !isUnconfirmedOrUnpaid(preview.orderStatus) && ranges.length > 0;
  const isOwed = finalPrice < 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a refund that has changed stands at the top.
  useEffect(() => scrollViewRef.current?.scrollTo({ y: 0 }), [finalPrice]);

  return (
    <Page testID="order-cancel">
      <Scroller ref={scrollViewRef} contentContainerStyle={{ paddingBottom: bottom }}>
        <Section>
          <SectionText>
            <Order.Title>{t('check.wording.cancel_policy')}</Order.Title>
            {wording !== '' && (
              <Paragraph>
                <Order.SubTitle testID="cancel-policy">{wording}</Order.SubTitle>
              </Paragraph>
            )}
            {!!hasRanges && (
              <Paragraph>
                <Order.SubTitle>{t('nonrefundable_date_range_desc')}</Order.SubTitle>
                <NonrefundableDatesList nonrefundableDateRanges={ranges} />
              </Paragraph>
            )}
          </SectionText>
        </Section>
        <Gap />
        <Section>
          <SectionText>
            <Order.Title>{t('member.cancel.refund_item_title')}</Order.Title>
            <Paragraph>
              <RefundAmountDescription {...preview} />
            </Paragraph>
          </SectionText>
          <AmountRow>
            <AmountLabel>{t('member.cancel.refund_paid_amount')}</AmountLabel>
            <Amount testID="cancel-paid">{formatMoney(preview.paidPrice, currency)}</Amount>
          </AmountRow>
          <AmountDivider />
          <AmountRow>
            <AmountLabel>{t('member.cancel.refund_amount')}</AmountLabel>
            <Amount testID="cancel-deducted">{`- ${formatMoney(preview.refundCharge, currency)}`}</Amount>
          </AmountRow>
          <TotalRow $isOwed={isOwed}>
            <TotalLabel>
              {t(isOwed ? 'member.cancel.additional_payment.amount' : 'member.cancel.refund_total_amount')}
            </TotalLabel>
            <Total testID="cancel-total">{formatMoney(Math.abs(finalPrice), currency)}</Total>
          </TotalRow>
        </Section>
        <Gap />
        <FormErrorProvider registerFieldRef={registerFieldRef}>
          <Form
            cancelPreview={preview}
            setModalVisible={setModalVisible}
            setModalMessage={setModalMessage}
            onInvalid={(errors) => scrollToFirstError(errors, scrollViewRef, { fieldOrder: FIELD_ORDER })}
          />
        </FormErrorProvider>
      </Scroller>
      <OVModal isVisible={isModalVisible} {...modalMessage} />
    </Page>
  );
}
