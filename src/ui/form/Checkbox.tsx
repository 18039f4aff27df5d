import { spokenState } from '@/ui/spokenState';
import {
  CheckboxButton,
  CheckboxButtonBackground,
  CheckboxContainer,
  CheckSquareIcon,
  InputCheckboxText,
  InputCheckboxWrap,
  MinusSquareIcon,
  SolidSquareIcon,
  SquareIcon,
  Title,
} from './Checkbox.styles';
import { useFieldRef } from './FormErrorContext';

type CheckboxProps = {
  /** Whether the box is checked now. */
  defaultValue: boolean;
  onChange: (isChecked: boolean, value: string) => void;
  title?: string;
  /** Handed back by `onChange`. */
  value?: string;
  isError?: boolean;
  /** Partly checked. */
  isIndeterminate?: boolean;
  disabled?: boolean;
  isSquareRight?: boolean;
  /** Lengths such as "12", "12px" or a spacing step. */
  paddingVertical?: string;
  paddingHorizon?: string;
  fieldName?: string;
  testID?: string;
};

export function Checkbox({
  defaultValue,
  onChange,
  title = '',
  value = '',
  isError = false,
  isIndeterminate = false,
  disabled = false,
  isSquareRight = false,
  paddingVertical = '',
  paddingHorizon = '',
  fieldName,
  testID,
}: CheckboxProps) {
  function box() {
    if (isIndeterminate) return <MinusSquareIcon />;
    if (defaultValue) return <CheckSquareIcon />;
    if (disabled) return <SolidSquareIcon $isError={isError} />;
    return (
      <>
        <CheckboxButtonBackground />
        <SquareIcon $isError={isError} />
      </>
    );
  }

  return (
    <CheckboxContainer
      ref={useFieldRef(fieldName)}
      testID={testID}
      accessibilityRole="checkbox"
      {...spokenState({ checked: isIndeterminate ? 'mixed' : defaultValue })}
      disabled={disabled}
      onPress={() => onChange(!defaultValue, value)}
      $vertical={paddingVertical}
      $horizontal={paddingHorizon}
      $isSquareRight={isSquareRight}
    >
      <InputCheckboxWrap $isDisabled={disabled} $isSquareRight={isSquareRight}>
        <CheckboxButton>{box()}</CheckboxButton>
        {title !== '' && (
          <Title>
            <InputCheckboxText>{title}</InputCheckboxText>
          </Title>
        )}
      </InputCheckboxWrap>
    </CheckboxContainer>
  );
}
