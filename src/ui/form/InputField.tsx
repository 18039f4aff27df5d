import { type ReactNode, type Ref, useState } from 'react';
import { type TextInputInstance, type TextInputProps, View } from 'react-native';

import { toPlainDigits } from '@/core/utils';
import { colors } from '@/ui/tokens';
import { InputPopoverTrigger } from '../popover/InputPopover';
import { useFieldRef } from './FormErrorContext';
import {
  ErrorIcon,
  InputFieldsErrorMessageText,
  InputLabelText,
  InputLabelWrap,
  MessageWrap,
  Outline,
} from './fieldParts.styles';
import { InputFieldsWarningMessageText, RelativeView, TextBox } from './InputField.styles';
import { useSpokenTitle } from './useSpokenTitle';

export type InputFieldProps = Omit<TextInputProps, 'onChange' | 'ref'> & {
  value?: string;
  onChange: (text: string) => void;
  labelTitle?: string;
  /** The border turns red; with an `errorMessage` a row says why. */
  showErrorMessage: boolean;
  errorMessage?: string;
  showWarningMessage?: boolean;
  warningMessage?: string;
  /** Drawn last, so that it can be placed over the right end of the box. */
  icon?: ReactNode;
  /** For use inside another bordered control. */
  borderless?: boolean;
  refInput?: Ref<TextInputInstance>;
  /** Dotted path of the value, under which a form finds the box to scroll to. */
  fieldName?: string;
  /** The hint shown while the box has the focus. */
  popoverId?: string;
};

export function InputField({
  value = '',
  onChange,
  labelTitle,
  showErrorMessage,
  errorMessage,
  showWarningMessage = false,
  warningMessage,
  editable = true,
  blurOnSubmit = false,
  onFocus,
  onBlur,
  icon,
  borderless = false,
  refInput,
  fieldName,
  popoverId,
  ...textBoxProps
}: InputFieldProps) {
  const [isFocused, setIsFocused] = useState(false);
  const registerBox = useFieldRef(fieldName);
  const { titleId, errorId, spoken } = useSpokenTitle(labelTitle, showErrorMessage && errorMessage);

  const textBox = (
    <TextBox
      keyboardAppearance="light"
      autoCorrect={false}
      autoCapitalize="none"
      underlineColorAndroid="transparent"
      placeholderTextColor={colors.neutral[5]}
      {...spoken}
      {...textBoxProps}
      ref={(box: TextInputInstance | null) => {
        if (!box) return;
        fillRef(refInput, box);
        registerBox(box);
      }}
      value={value}
      editable={editable}
      blurOnSubmit={blurOnSubmit}
      onChangeText={(text) => onChange(textBoxProps.keyboardType ? toPlainDigits(text) : text)}
      onFocus={(event) => {
        setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setIsFocused(false);
        onBlur?.(event);
      }}
      $isWarning={showWarningMessage}
      $isError={showErrorMessage}
      $isReadOnly={!editable}
      $isFocused={isFocused}
      $isBorderless={borderless}
    />
  );

  const box = popoverId ? <InputPopoverTrigger popoverId={popoverId}>{textBox}</InputPopoverTrigger> : textBox;

  return (
    <View>
      {!!labelTitle && (
        <InputLabelWrap>
          <InputLabelText nativeID={titleId}>{labelTitle}</InputLabelText>
        </InputLabelWrap>
      )}
      <RelativeView>
        <Outline $isFocused={isFocused} $isBorderless={borderless}>
          {box}
        </Outline>
        {showErrorMessage && !!errorMessage && (
          <MessageWrap>
            <ErrorIcon />
            <InputFieldsErrorMessageText nativeID={errorId}>{errorMessage}</InputFieldsErrorMessageText>
          </MessageWrap>
        )}
        {!!showWarningMessage && (
          <MessageWrap>
            <ErrorIcon color={colors.warning[5]} />
            <InputFieldsWarningMessageText>{warningMessage}</InputFieldsWarningMessageText>
          </MessageWrap>
        )}
        {icon}
      </RelativeView>
    </View>
  );
}

function fillRef(ref: Ref<TextInputInstance> | undefined, box: TextInputInstance) {
  if (typeof ref === 'function') ref(box);
  else if (ref) ref.current = box;
}
