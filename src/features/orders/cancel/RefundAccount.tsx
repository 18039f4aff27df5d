import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';

import { type MessageKey, useLocale } from '@/core/locale';
import { BANK_LABELS, BANK_OPTIONS } from '@/data/rules/orderTables';
import { InputField } from '@/ui/form/InputField';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import type { CancelFormValues } from './cancelForm';
import { Field } from './cancelPage.styles';

type RefundAccountProps = {
  typed: CancelFormValues;
  change: (change: Partial<CancelFormValues>) => void;
  touch: (field: keyof CancelFormValues) => void;
  /** Nothing for a field that the guest has not left yet. */
  getError: (field: keyof CancelFormValues) => MessageKey | undefined;
};

/** The guest's bank account, for a payment that has no way back of its own. */
export function RefundAccount({ typed, change, touch, getError }: RefundAccountProps) {
  const { t } = useLocale();
  const accountId = useRef<TextInputInstance>(null);
  const accountName = useRef<TextInputInstance>(null);
  const bankError = getError('bankId');

  const getTextFieldProps = (field: 'bankName' | 'accountId' | 'accountName') => {
    const error = getError(field);
    return {
      testID: `cancel-${field}`,
      fieldName: field,
      value: typed[field],
      onChange: (text: string) => change({ [field]: text }),
      onBlur: () => touch(field),
      showErrorMessage: Boolean(error),
      errorMessage: error && t(error),
    };
  };

  return (
    <>
      <Field>
        <SelectorPicker
          testID="cancel-bankId"
          fieldName="bankId"
          labelTitle="member.cancel.refund.atm_bank"
          options={BANK_OPTIONS}
          labels={BANK_LABELS}
          value={typed.bankId}
          onChange={(bankId) => change({ bankId })}
          onBlur={() => touch('bankId')}
          showErrorMessage={Boolean(bankError)}
          errorMessage={bankError}
        />
      </Field>
      <Field>
        <InputField
          {...getTextFieldProps('bankName')}
          labelTitle={t('member.cancel.refund.atm_branch')}
          placeholder={t('member.cancel.refund.atm_branch_note')}
          returnKeyType="next"
          onSubmitEditing={() => accountId.current?.focus()}
        />
      </Field>
      <Field>
        <InputField
          {...getTextFieldProps('accountId')}
          refInput={accountId}
          labelTitle={t('member.cancel.refund.atm_account')}
          placeholder={t('member.cancel.refund.atm_account_note')}
          returnKeyType="next"
          onSubmitEditing={() => accountName.current?.focus()}
        />
      </Field>
      <Field>
        <InputField
          {...getTextFieldProps('accountName')}
          refInput={accountName}
          labelTitle={t('member.cancel.refund.atm_account_name')}
          placeholder={t('member.cancel.refund.atm_account_name_note')}
          returnKeyType="done"
          blurOnSubmit
        />
      </Field>
    </>
  );
}
