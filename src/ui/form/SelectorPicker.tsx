import { type ComponentProps, type ReactNode, useState } from 'react';

import { dateLibrary, useLocale } from '@/core/locale';
import { getUtcFormatTime } from '@/core/time';
import { DatePicker, type DatePickerProps } from '@/platform/datePicker';
import { keyboard } from '@/platform/keyboard';
import { useFieldRef } from './FormErrorContext';
import { ErrorIcon, InputFieldsErrorMessageText, InputLabelText, InputLabelWrap, Outline } from './fieldParts.styles';
import { OVPicker } from './OVPicker';
import {
  ErrorMessageWrap,
  InputFieldsErrorMessage,
  SelectorIcon,
  SelectorText,
  SelectorTouchableWrap,
  Wrap,
} from './SelectorPicker.styles';

type CommonProps = {
  /**
   * Runs when the picker closes: after a date was reported, but before an option is. Where options have a screen of their
   * own, as on Android, it runs as that opens.
   */
  onBlur?: () => void;
  onPress?: () => void;
  placeholder?: string;
  labelTitle?: string;
  /** The title of a box that has it drawn elsewhere, for screen readers. */
  'aria-label'?: string;
  showErrorMessage?: boolean;
  showErrorIcon?: boolean;
  errorMessage?: string;
  disabled?: boolean;
  prefixIcon?: ReactNode;
  fieldName?: string;
  testID?: string;
};

type OptionProps = {
  isDatePicker?: false;
  value?: string | number | null;
  onChange: (option: string) => void;
  options?: readonly string[];
  /** What stands for each option; without them the options themselves. */
  labels?: readonly string[];
  /** The stack in which a phone without wheels opens its picker screen. */
  navigationStack?: ComponentProps<typeof OVPicker>['navigationStack'];
};

type DateProps = {
  isDatePicker: true;
  /** A text is shown as it is, and the picker then opens on today. */
  value?: string | Date | null;
  onChange: (date: Date) => void;
  datePickerProps?: Partial<DatePickerProps>;
};

export type SelectorPickerProps = CommonProps & (OptionProps | DateProps);

const sheetStyles = {
  buttonView: {
    width: '100%',
    padding: 8,
    borderTopWidth: 1,
    borderTopColor: 'lightgrey',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
} as const;

const sheetButtonStyle = { padding: 16 };

/** A select box. Its texts may be keys of the catalogue. */
export function SelectorPicker(props: SelectorPickerProps) {
  const {
    onBlur,
    onPress,
    placeholder,
    labelTitle,
    'aria-label': spokenTitle = labelTitle,
    showErrorMessage = false,
    showErrorIcon = true,
    errorMessage = '',
    disabled = false,
    prefixIcon,
    fieldName,
    testID,
  } = props;
  const { t, tServer, locale } = useLocale();
  const [isOpen, setIsOpen] = useState(false);

  const shownValue = getShownValue(props);
  const title = placeholder || 'check.droplist_wording.please_select';
  const spoken = [
    tServer(spokenTitle) || tServer(placeholder),
    tServer(shownValue),
    showErrorMessage && tServer(errorMessage),
  ];

  function open() {
    // Below an iPhone's wheel a text box would keep the focus, and get the keyboard back afterwards.
    keyboard.dismiss();
    onPress?.();
    setIsOpen(true);
  }

  function close() {
    setIsOpen(false);
    onBlur?.();
  }

  return (
    <Wrap>
      {!!labelTitle && (
        <InputLabelWrap>
          <InputLabelText>{tServer(labelTitle)}</InputLabelText>
        </InputLabelWrap>
      )}
      <Outline $isFocused={isOpen}>
        <SelectorTouchableWrap
          ref={useFieldRef(fieldName)}
          testID={testID}
          accessibilityRole="combobox"
          aria-label={spoken.filter(Boolean).join(', ') || undefined}
          activeOpacity={1}
          disabled={disabled}
          onPress={open}
          $isDisabled={disabled}
          $isError={showErrorMessage}
          $isFocused={isOpen}
        >
          {prefixIcon}
          <SelectorText testID={testID && `${testID}-value`} $isDisabled={disabled} $hasValue={shownValue !== ''}>
            {tServer(shownValue || title)}
          </SelectorText>
          <SelectorIcon />
        </SelectorTouchableWrap>
      </Outline>
      {!!showErrorMessage && (
        <ErrorMessageWrap>
          <InputFieldsErrorMessage>
            {!!showErrorIcon && <ErrorIcon />}
            <InputFieldsErrorMessageText>{tServer(errorMessage)}</InputFieldsErrorMessageText>
          </InputFieldsErrorMessage>
        </ErrorMessageWrap>
      )}
      {props.isDatePicker ? (
        <DatePicker
          isOpen={isOpen}
          date={props.value instanceof Date ? props.value : new Date()}
          maximumDate={new Date()}
          title={t('check.droplist_wording.please_select')}
          locale={locale}
          confirmText={t('global.button.confirm')}
          cancelText={t('alert.button.cancel')}
          onConfirm={(date) => {
            setIsOpen(false);
            // The picker goes by the phone's zone; after a flight, the engine may still be in the old one.
            // Given in seconds, since the few milliseconds of early 1970 would be taken for seconds.
            props.onChange(dateLibrary(getUtcFormatTime(date.getTime() / 1000, undefined, 'YYYY-MM-DD')).toDate());
            onBlur?.();
          }}
          onCancel={close}
          {...props.datePickerProps}
        />
      ) : (
        <OVPicker
          options={props.options ?? []}
          labels={getLabels(props).map((label) => tServer(label))}
          selectedValue={props.value}
          showPicker={isOpen}
          modalTitle={tServer(title)}
          cancelText={t('list.button.cancel')}
          confirmText={t('global.button.confirm')}
          buttonStyle={sheetButtonStyle}
          styles={sheetStyles}
          navigationStack={props.navigationStack}
          onSubmit={props.onChange}
          onPickerPresented={close}
        />
      )}
    </Wrap>
  );
}

const getLabels = ({ options = [], labels = [] }: OptionProps) => (labels.length > 0 ? labels : options);

function getShownValue(props: OptionProps | DateProps): string {
  if (props.isDatePicker) return typeof props.value === 'string' ? props.value : '';
  return getLabels(props)[props.options?.indexOf(String(props.value)) ?? -1] ?? '';
}
