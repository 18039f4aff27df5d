import { useLocale } from '@/core/locale';
import type { OrderPreview } from '@/data/http';
import { getReceiptText, getReceiptType, RECEIPT_TYPE } from '@/data/rules/receipt';
import * as Check from '@/ui/form/checkPage.styles';
import { InputField } from '@/ui/form/InputField';
import { TermCheckbox } from '@/ui/form/TermCheckbox';
import { useCheckField, useCheckForm } from '../form/CheckFormContext';
import type { CheckProduct } from '../form/checkRecords';
import { UbnBlock, UbnField } from './ReceiptSection.styles';

type ReceiptSectionProps = { bnb: CheckProduct; host: OrderPreview['host'] };

export function ReceiptSection({ bnb, host }: ReceiptSectionProps) {
  const { t } = useLocale();
  const kind = getReceiptType(bnb.invoiceType);
  // Chinese colons bring their own space.
  const colon = t('common.colon').replace(/:$/, ': ');
  return (
    <Check.Section testID="check-receipt">
      <Check.Title>{t('check.subtitle.booking_reciept')}</Check.Title>
      <Check.ReceiptText>{getReceiptText(kind, t)}</Check.ReceiptText>
      {!!(host?.businessName || host?.ubn) && <Check.PaddingTopDiv />}
      {!!host?.businessName && (
        <Check.ReceiptText>{`${t('check.receipt.title')}${colon}${host.businessName}`}</Check.ReceiptText>
      )}
      {!!host?.ubn && <Check.ReceiptText>{`${t('check.receipt.number')}${colon}${host.ubn}`}</Check.ReceiptText>}
      {kind === RECEIPT_TYPE.OV_INVOICE && (
        <>
          <Check.ReceiptText>{t('check.wording.checkout_invoice_note_1')}</Check.ReceiptText>
          <Check.ReceiptText>{t('check.wording.checkout_invoice_note_2')}</Check.ReceiptText>
          <Check.ReceiptText>{t('check.wording.checkout_invoice_note_3')}</Check.ReceiptText>
        </>
      )}
      {!!bnb.isAllowUbn && <UbnInputBlock />}
    </Check.Section>
  );
}

/** Has the receipt made out to a company. */
function UbnInputBlock() {
  const { t } = useLocale();
  const form = useCheckForm();
  const { value: withUbn } = useCheckField('withUbn');
  const { value, error } = useCheckField('ubn');

  function choose(isWanted: boolean) {
    form.setFieldValue('ubn', '', false);
    form.setFieldTouched('ubn', false, false);
    form.setFieldValue('withUbn', isWanted);
  }

  return (
    <UbnBlock>
      <TermCheckbox
        testID="check-with-ubn"
        defaultValue={withUbn}
        title={t('check.block.form.tax_id_no')}
        onChange={choose}
      />
      {!!withUbn && (
        <UbnField>
          <InputField
            testID="check-ubn"
            fieldName="ubn"
            keyboardType="numeric"
            placeholder={t('check.block.inblock.title.tax_id_no')}
            value={value}
            showErrorMessage={!!error}
            errorMessage={error}
            onChange={(text) => form.setFieldValue('ubn', text.trim())}
            onBlur={() => form.setFieldTouched('ubn')}
          />
        </UbnField>
      )}
    </UbnBlock>
  );
}
