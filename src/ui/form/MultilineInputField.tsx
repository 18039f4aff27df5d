import { useState } from 'react';
import type { TextInputProps } from 'react-native';

import { useLocale } from '@/core/locale';
import { colors } from '@/ui/tokens';
import { useFieldRef } from './FormErrorContext';
import { ErrorIcon, InputFieldsErrorMessageText, MessageWrap, Outline } from './fieldParts.styles';
import { Reminder, ReminderText, StyledTextInput, Wrap } from './MultilineInputField.styles';

type Validator = (text: string) => string;

type MultilineInputFieldProps = Omit<TextInputProps, 'onChangeText' | 'ref'> & {
  /** Gets the text as typed, and the validator, so that the caller can store the text the way it was counted. */
  onChangeText?: (text: string, validator: Validator) => void;
  /** Changes the text before it is counted. */
  validator?: Validator;
  /** The counter only informs; typing past the limit is allowed. */
  max?: number;
  showErrorMessage?: boolean;
  errorMessage?: string;
  /** Dotted path of the value, under which a form finds the box to scroll to. */
  fieldName?: string;
};

const keepText: Validator = (text) => text;

export function MultilineInputField({
  onChangeText,
  validator = keepText,
  max = 0,
  showErrorMessage = false,
  errorMessage = '',
  onFocus,
  onBlur,
  fieldName,
  ...textInputProps
}: MultilineInputFieldProps) {
  const { t } = useLocale();
  const [isFocused, setIsFocused] = useState(false);
  const [count, setCount] = useState(0);
  const hasMaxLimit = max > 0;
  const isOutOfLimit = count > max;

  return (
    <Wrap>
      <Outline $isFocused={isFocused}>
        <StyledTextInput
          multiline
          textAlignVertical="top"
          underlineColorAndroid="transparent"
          placeholderTextColor={colors.neutral[5]}
          accessibilityHint={showErrorMessage ? errorMessage : undefined}
          {...textInputProps}
          ref={useFieldRef(fieldName)}
          onChangeText={(text) => {
            if (hasMaxLimit) setCount(validator(text).trim().length);
            onChangeText?.(text, validator);
          }}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          $isFocus={isFocused}
          $isError={showErrorMessage}
          $hasMaxLimit={hasMaxLimit}
        />
        {hasMaxLimit && (
          <Reminder>
            <ReminderText $isOutOfLimit={isOutOfLimit}>
              {isOutOfLimit
                ? t('common_word_count_exceed_note', { n: count - max })
                : t('common_word_count_note', { n: max - count })}
            </ReminderText>
          </Reminder>
        )}
      </Outline>
      {showErrorMessage && errorMessage !== '' && (
        <MessageWrap>
          <ErrorIcon />
          <InputFieldsErrorMessageText>{errorMessage}</InputFieldsErrorMessageText>
        </MessageWrap>
      )}
    </Wrap>
  );
}
