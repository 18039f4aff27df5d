import { useState } from 'react';
import { TouchableHighlight } from 'react-native';

import { spokenState } from '@/ui/spokenState';
import { Container, FieldBlock, IconWrapper, Label, Mark } from './RadioSelector.styles';

type RadioSelectorProps<Value extends string> = {
  options?: readonly { label: string; value: Value }[];
  /** Selected at first; from then on the list keeps its own selection. */
  defaultValue?: Value;
  onChange?: (value: Value) => void;
};

export function RadioSelector<Value extends string>({
  options = [],
  defaultValue,
  onChange,
}: RadioSelectorProps<Value>) {
  const [selectedValue, setSelectedValue] = useState(defaultValue);

  return (
    <Container>
      {options.map(({ label, value }) => (
        <TouchableHighlight
          key={value}
          testID={`radio-selector-${value}`}
          accessibilityRole="radio"
          {...spokenState({ checked: value === selectedValue })}
          activeOpacity={1}
          underlayColor="#DCF1FA"
          onPress={() => {
            onChange?.(value);
            setSelectedValue(value);
          }}
        >
          <FieldBlock>
            <Label>{label}</Label>
            <IconWrapper>
              <Mark $isSelected={value === selectedValue} />
            </IconWrapper>
          </FieldBlock>
        </TouchableHighlight>
      ))}
    </Container>
  );
}
