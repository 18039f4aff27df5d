import { useState } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import { filterEmojiInString } from '@/core/utils';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { FormScrollView } from '@/ui/form/FormScrollView';
import { MultilineInputField } from '@/ui/form/MultilineInputField';
import { RadioButtonGroup } from '@/ui/form/RadioButtonGroup';
import {
  FlexView,
  MultilineInputFieldWrapper,
  RadioButtonGroupWrapper,
  Text,
} from '../deleteAccount/deleteAccount.styles';
import {
  DELETE_REASON_TYPES,
  type DeleteReasonType,
  getReasonError,
  getSuggestionError,
  MAX_LENGTH,
} from '../deleteAccount/deleteReasons';
import { NextStepBottomModal } from '../deleteAccount/NextStepBottomModal';
import { FlexBlock, StyledTitle } from './DeleteAccountReason.styles';

const { DONT_WANT_TO_USE, DONT_WANT_TO_RECEIVE_MESSAGE, OTHERS } = DELETE_REASON_TYPES;

type Errors = { reason: MessageKey | null; suggestion: MessageKey | null };

export function DeleteAccountReason() {
  const { t } = useLocale();
  const [deleteType, setDeleteType] = useState<DeleteReasonType | null>(null);
  const [deleteReason, setDeleteReason] = useState('');
  const [suggestion, setSuggestion] = useState('');
  const [errors, setErrors] = useState<Errors>({ reason: null, suggestion: null });

  function choose(type: DeleteReasonType) {
    if (deleteType !== OTHERS) setDeleteReason('');
    setDeleteType(type);
  }

  function changeReason(text: string) {
    setDeleteReason(filterEmojiInString(text));
    if (!getReasonError(OTHERS, text)) setErrors({ ...errors, reason: null });
  }

  function changeSuggestion(text: string) {
    setSuggestion(filterEmojiInString(text));
    if (!getSuggestionError(text)) setErrors({ ...errors, suggestion: null });
  }

  function goOn() {
    const found = { reason: getReasonError(deleteType, deleteReason), suggestion: getSuggestionError(suggestion) };
    setErrors(found);
    if (deleteType === null || found.reason || found.suggestion) return;
    navigate(ROUTE_NAME_MAP.DELETE_ACCOUNT_VERIFY, { deleteType, deleteReason, suggestion });
  }

  const isReasonMissing = deleteType === OTHERS && (deleteReason === '' || deleteReason.length > MAX_LENGTH);
  return (
    <FlexView>
      <FormScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <FlexBlock>
          <StyledTitle>{t('deleted_account.reason_content_title')}</StyledTitle>
          <Text>{t('deleted_account.reason_content_content')}</Text>
        </FlexBlock>
        <FlexBlock>
          <StyledTitle>{t('deleted_account.reason_deleted_reason_title')}</StyledTitle>
          <RadioButtonGroupWrapper>
            <RadioButtonGroup
              testIDPrefix="delete-reason"
              selectedValue={deleteType}
              onChange={choose}
              radioButtons={[
                { title: t('deleted_account.reason_deleted_reason_1'), value: DONT_WANT_TO_USE },
                { title: t('deleted_account.reason_deleted_reason_2'), value: DONT_WANT_TO_RECEIVE_MESSAGE },
                {
                  title: t('deleted_account.reason_deleted_reason_3'),
                  value: OTHERS,
                  component: (
                    <MultilineInputFieldWrapper>
                      <MultilineInputField
                        testID="delete-reason-text"
                        autoFocus
                        max={MAX_LENGTH}
                        validator={filterEmojiInString}
                        placeholder={t('deleted_account.reason_deleted_reason_4')}
                        value={deleteReason}
                        onChangeText={changeReason}
                        onBlur={() => setErrors({ ...errors, reason: getReasonError(deleteType, deleteReason) })}
                        showErrorMessage={errors.reason !== null}
                        errorMessage={errors.reason ? t(errors.reason) : ''}
                      />
                    </MultilineInputFieldWrapper>
                  ),
                },
              ]}
            />
          </RadioButtonGroupWrapper>
        </FlexBlock>
        <FlexBlock>
          <StyledTitle>{t('deleted_account.reason_deleted_advice')}</StyledTitle>
          <MultilineInputField
            testID="delete-suggestion"
            max={MAX_LENGTH}
            validator={filterEmojiInString}
            placeholder={t('deleted_account.reason_deleted_advice_note')}
            value={suggestion}
            onChangeText={changeSuggestion}
            onBlur={() => setErrors({ ...errors, suggestion: getSuggestionError(suggestion) })}
            showErrorMessage={errors.suggestion !== null}
            errorMessage={errors.suggestion ? t(errors.suggestion) : ''}
          />
        </FlexBlock>
      </FormScrollView>
      <NextStepBottomModal
        disabled={deleteType === null || suggestion.length > MAX_LENGTH || isReasonMissing}
        onPress={goOn}
      />
    </FlexView>
  );
}
