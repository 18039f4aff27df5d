/*
 * Shows the receipt notes and a tick box that opens a field for the tax id number. The tick and
 * the number are two separate fields of the form: `hasUBN` is watched to show or hide the text
 * box, and taking the tick away also empties `ubn`.
 */
import { useFormContext, useWatch } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import { getReceiptText, RECEIPT_TYPE } from '@/data/rules/receipt';
import * as Check from '@/ui/form/checkPage.styles';
import { TermCheckbox } from '@/ui/form/TermCheckbox';
import { type CheckFormValues, RECEIPT_FIELD_KEY_BASE } from './checkFormSchema';
import { Note, NoteBlock, UbnField } from './Receipt.styles';
import { RHFControlledTextCombo } from './RHFControlledTextCombo';

const HAS_UBN = `${RECEIPT_FIELD_KEY_BASE}.hasUBN` as const;
const UBN = `${RECEIPT_FIELD_KEY_BASE}.ubn` as const;

/** Which receipt the guest gets, and for which company. */
export function Receipt() {
  const { t } = useLocale();
  const { setValue } = useFormContext<CheckFormValues>();
  const hasUBN = useWatch<CheckFormValues, typeof HAS_UBN>({ name: HAS_UBN });

  function change(isWanted: boolean) {
    // Set before the number is cleared, so that the validation on the next line already sees the
    // new tick.
    setValue(HAS_UBN, isWanted);
    // Without this, a number typed earlier would stay in the form after its box is gone.
    // Validating again keeps an old error from lingering where no box is left to show it.
    if (!isWanted) setValue(UBN, '', { shouldTouch: true, shouldValidate: true });
  }

  return (
    <Check.SectionWrap $indent testID="check-receipt">
      <NoteBlock>
        <Check.Title>{t('check.subtitle.booking_reciept')}</Check.Title>
        <Note>{getReceiptText(RECEIPT_TYPE.OV_INVOICE, t)}</Note>
        <Note>{t('check.wording.checkout_invoice_note_1')}</Note>
        <Note>{t('check.wording.checkout_invoice_note_2')}</Note>
        <Note>{t('check.wording.checkout_invoice_note_3')}</Note>
      </NoteBlock>
      <TermCheckbox
        testID="check-with-ubn"
        title={t('check.block.form.tax_id_no')}
        defaultValue={hasUBN}
        onChange={change}
      />
      {!!hasUBN && (
        <UbnField>
          <RHFControlledTextCombo name={UBN} placeholder={t('check.block.inblock.title.tax_id_no')} />
        </UbnField>
      )}
    </Check.SectionWrap>
  );
}
