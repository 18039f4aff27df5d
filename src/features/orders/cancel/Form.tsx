import { useEffect, useEffectEvent, useState } from 'react';

import { useLocale } from '@/core/locale';
import type { CancelPreview } from '@/data/http';
import { CANCEL_REASON_MAX_LENGTH, CANCEL_REASONS, CANCEL_TYPES } from '@/data/rules/orderTables';
import { hasRailAddOn } from '@/data/rules/rail';
import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen, useSetRouteParams } from '@/navigation';
import { showAlert } from '@/platform/showAlert';
import { ErrorMessage } from '@/ui/form/ErrorMessage';
import { MultilineInputField } from '@/ui/form/MultilineInputField';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import { TermCheckbox } from '@/ui/form/TermCheckbox';
import { Button } from '@/ui/widgets/Button';
import type { OVModalProps } from '@/ui/widgets/OVModal';
import { useMemberOffers } from '../blocks/memberOrder';
import {
  type CancelFormValues,
  cleanValues,
  getRefundAccountWording,
  hasRefund,
  INITIAL_VALUES,
  needsAccount,
  validate,
} from './cancelForm';
import {
  Buttons,
  Gap,
  Paragraph,
  ReasonError,
  ReasonField,
  Section,
  SectionText,
  TickError,
} from './cancelPage.styles';
import { RefundAccount } from './RefundAccount';
import { useCancelOrder } from './useCancelOrder';
import { useShowCanceled } from './useShowCanceled';

export type CancelDialog = Pick<OVModalProps, 'title' | 'message' | 'positiveButton' | 'negativeButton'>;

type FieldName = keyof CancelFormValues;

const FIELDS = Object.keys(INITIAL_VALUES) as FieldName[];

type FormProps = {
  cancelPreview: CancelPreview;
  setModalVisible: (isVisible: boolean) => void;
  setModalMessage: (message: CancelDialog) => void;
  /** The fields that keep an order from being cancelled. */
  onInvalid: (errors: object) => void;
};

/** Why the guest cancels and where a refund goes; then the order is cancelled. */
export function Form({ cancelPreview, setModalVisible, setModalMessage, onInvalid }: FormProps) {
  const { t } = useLocale();
  const { orderId, from } = useRouteParams(ROUTE_NAME_MAP.ORDER_CANCEL);
  const screen = useScreen();
  const setRouteParams = useSetRouteParams();
  const { data: offers } = useMemberOffers(orderId);
  const cancelOrder = useCancelOrder(orderId);
  const showCanceled = useShowCanceled(from);
  const [typed, setTyped] = useState(INITIAL_VALUES);
  const [touched, setTouched] = useState<ReadonlySet<FieldName>>(new Set());

  const { refundRate, paymentMethod, finalPrice } = cancelPreview;
  const hasAdditionalPayment = finalPrice < 0;
  const hasAccountFields = needsAccount(cancelPreview);
  const values = cleanValues(typed);
  const errors = validate(values, { needsAccount: hasAccountFields, hasAdditionalPayment });
  const isDirty = FIELDS.some((field) => values[field] !== INITIAL_VALUES[field]);

  const getError = (field: FieldName) => (touched.has(field) ? errors[field] : undefined);
  const change = (change: Partial<CancelFormValues>) => setTyped((current) => ({ ...current, ...change }));
  const touch = (field: FieldName) => setTouched((current) => new Set([...current, field]));

  function chooseReason(cancelStatus: number) {
    if (cancelStatus === typed.cancelStatus) return;
    change({ cancelStatus, cancelReason: '' });
    setTouched((current) => new Set([...current].filter((field) => field !== 'cancelReason')));
  }

  function ask(dialog: CancelDialog) {
    setModalMessage(dialog);
    setModalVisible(true);
  }

  const close = () => setModalVisible(false);

  const [send] = useDeed(async () => {
    close();
    const isCanceled = await cancelOrder(cancelPreview, values);
    const isStillHere = await screen.whenInFront();
    if (isCanceled) {
      if (isStillHere) showCanceled();
      return;
    }
    const title = t('alert.wording.headsup');
    const message = t('alert.wording.unexpected_error');
    if (isStillHere) ask({ title, message, positiveButton: { text: t('global.button.confirm'), onPress: close } });
    // A guest who has gone on must not believe that the order is cancelled.
    else showAlert(t('member.cancel_order'), message);
  });

  function submit() {
    setTouched(new Set(FIELDS));
    if (Object.keys(errors).length > 0) {
      onInvalid(errors);
      return;
    }
    const finalContent = t('member.cancel_order_final_content');
    ask({
      title: t('member.cancel_order_final_title'),
      // The order's page may have been left before it knew of the tickets.
      message: hasRailAddOn(offers) ? `${t('member.cancel_order_with_add_ons')}\n${finalContent}` : finalContent,
      positiveButton: { text: t('global.button.confirm'), isDanger: true, onPress: send },
      negativeButton: { text: t('global.button.back'), onPress: close },
    });
  }

  function handleGoBack() {
    if (!isDirty) {
      screen.close();
      return;
    }
    ask({
      title: t('member.cancel_order_back_title'),
      message: t('member.cancel_order_back_content'),
      positiveButton: {
        text: t('global.button.confirm'),
        onPress: () => {
          close();
          screen.close();
        },
      },
      negativeButton: { text: t('alert.button.cancel'), onPress: close },
    });
  }

  const answerHeader = useEffectEvent(handleGoBack);
  const guardHeader = useEffectEvent(() => setRouteParams({ handleGoBack: () => answerHeader() }));
  useEffect(() => guardHeader(), []);

  const reasonError = getError('cancelReason');
  const reasonField = (
    <ReasonField>
      <MultilineInputField
        testID="cancel-reason-text"
        fieldName="cancelReason"
        max={CANCEL_REASON_MAX_LENGTH}
        placeholder={t('member.cancel.reason_alert')}
        value={typed.cancelReason}
        onChangeText={(cancelReason) => change({ cancelReason })}
        onBlur={() => touch('cancelReason')}
        showErrorMessage={Boolean(reasonError)}
        errorMessage={reasonError && t(reasonError)}
      />
    </ReasonField>
  );
  const statusError = getError('cancelStatus');
  const tickError = getError('acceptTermsLodgingVoucher');

  return (
    <>
      <Section>
        <SectionText>
          <Order.Title>{t('member.cancel.refund_reason')}</Order.Title>
        </SectionText>
        {!!statusError && (
          <ReasonError testID="cancel-reason-error">
            <ErrorMessage isShow>{t(statusError)}</ErrorMessage>
          </ReasonError>
        )}
        <RadioButtonGroup
          testIDPrefix="cancel-reason"
          fieldName="cancelStatus"
          selectedValue={typed.cancelStatus}
          onChange={chooseReason}
          radioButtons={CANCEL_REASONS.map(({ key, value }) => ({
            title: t(key),
            value,
            component: value === CANCEL_TYPES.OTHERS && reasonField,
          }))}
        />
      </Section>

      {!!hasRefund(cancelPreview) && (
        <>
          <Gap />
          <Section testID="cancel-refund-account">
            <SectionText>
              <Order.Title>{t('member.cancel.refund.account_title')}</Order.Title>
              <Paragraph>
                <Order.SubTitle>{getRefundAccountWording(refundRate, paymentMethod, t)}</Order.SubTitle>
              </Paragraph>
            </SectionText>
            {!!hasAccountFields && <RefundAccount typed={typed} change={change} touch={touch} getError={getError} />}
          </Section>
        </>
      )}

      {!!hasAdditionalPayment && (
        <>
          <Gap />
          <Section>
            <SectionText>
              <Order.Title>{t('member.cancel.additional_payment.notes_title')}</Order.Title>
            </SectionText>
            <TermCheckbox
              testID="cancel-additional-payment-read"
              fieldName="acceptTermsLodgingVoucher"
              title={t('member.cancel.additional_payment.notes_desc')}
              defaultValue={typed.acceptTermsLodgingVoucher}
              onChange={(acceptTermsLodgingVoucher) => change({ acceptTermsLodgingVoucher })}
              isError={Boolean(tickError)}
              errorMessage={
                <TickError>
                  <ErrorMessage isShow>{tickError && t(tickError)}</ErrorMessage>
                </TickError>
              }
            />
          </Section>
        </>
      )}

      <Buttons>
        <Button testID="cancel-order" size="large" isFluid onPress={submit}>
          {t('member.cancel_order')}
        </Button>
        <Button testID="keep-order" type="outline" size="large" isFluid onPress={handleGoBack}>
          {t('member.keep_order')}
        </Button>
      </Buttons>
    </>
  );
}
