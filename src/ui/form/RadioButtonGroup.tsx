import { type ReactNode, type Ref, useState } from 'react';
import { type HostInstance, View } from 'react-native';

import { useFieldRef } from './FormErrorContext';
import { ButtonWrap, CircleDotIcon, CircleIcon, DisabledRadio, Title, TitleWrap } from './RadioButtonGroup.styles';

export { FieldTitle, RadioButtonGroupWrapper } from './RadioButtonGroup.styles';

type RadioValue = string | number | boolean;

export type RadioOption<Value extends RadioValue = RadioValue> = {
  title: ReactNode;
  value: Value;
  /** Opens under the row while it is selected. */
  component?: ReactNode;
  disabled?: boolean;
  /** Keeps `component` open while the row isn't selected, too. */
  allowComponentVisible?: boolean;
};

type RowLook = {
  /** A deep left inset. */
  indent?: boolean;
  /** The title at the left and the mark at the right. */
  textFirst?: boolean;
};

type RadioButtonGroupProps<Value extends RadioValue> = RowLook & {
  radioButtons: readonly RadioOption<Value>[];
  selectedValue?: RadioValue | null;
  onChange: (value: Value) => void;
  fieldName?: string;
  testIDPrefix?: string;
};

export function RadioButtonGroup<Value extends RadioValue>({
  radioButtons,
  selectedValue,
  onChange,
  indent,
  textFirst,
  fieldName,
  testIDPrefix,
}: RadioButtonGroupProps<Value>) {
  const registerGroup = useFieldRef(fieldName);
  return (
    <View>
      {radioButtons.map((radioButton, index) => (
        <RadioButton
          {...radioButton}
          key={`radio-${index + 1}`}
          // A screen reader can go to a row, but not to the view around all of them.
          ref={index === 0 ? registerGroup : undefined}
          isSelected={radioButton.value === selectedValue}
          onChange={onChange}
          indent={indent}
          textFirst={textFirst}
          testID={testIDPrefix ? `${testIDPrefix}-radio-${index + 1}` : undefined}
        />
      ))}
    </View>
  );
}

type RadioButtonProps<Value extends RadioValue> = RowLook &
  RadioOption<Value> & {
    isSelected: boolean;
    onChange: (value: Value) => void;
    ref?: Ref<HostInstance>;
    testID?: string;
  };

export function RadioButton<Value extends RadioValue>({
  isSelected,
  title,
  value,
  onChange,
  component,
  disabled = false,
  indent = false,
  allowComponentVisible = false,
  textFirst = false,
  ref,
  testID,
}: RadioButtonProps<Value>) {
  const [isPressed, setIsPressed] = useState(false);
  const isText = typeof title === 'string' || typeof title === 'number';

  const mark = isSelected ? <CircleDotIcon /> : disabled ? <DisabledRadio /> : <CircleIcon />;
  const label = isText ? (
    <TitleWrap>
      <Title $isDisabled={disabled} $isFirst={textFirst}>
        {title}
      </Title>
    </TitleWrap>
  ) : (
    title
  );

  return (
    <>
      <ButtonWrap
        ref={ref}
        testID={testID}
        role="radio"
        aria-checked={isSelected}
        disabled={disabled}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        onPress={() => onChange(value)}
        $isPressed={isPressed}
        $isIndented={indent}
        $isTextFirst={textFirst}
      >
        {mark}
        {label}
      </ButtonWrap>
      {component && (isSelected || allowComponentVisible) ? <View>{component}</View> : null}
    </>
  );
}
