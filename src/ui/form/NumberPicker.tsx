import { useEffect, useEffectEvent, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { toPlainDigits } from '@/core/utils';
import { Outline } from './fieldParts.styles';
import {
  LabelSubtitle,
  LabelTitle,
  NumberPickerGroup,
  NumberPickerLabel,
  PickerButton,
  PickerButtonIcon,
  PickerNumber,
  PickerNumberText,
  PickerNumberWrap,
  SubTitleWrap,
  Wrap,
} from './NumberPicker.styles';
import { useSpokenTitle } from './useSpokenTitle';

type NumberPickerProps = {
  labelTitle?: string;
  /** The title of a stepper that has it drawn elsewhere, for screen readers. */
  'aria-label'?: string;
  labelSubtitle?: string;
  /** Follows the subtitle on its line. */
  labelSubtitleBold?: number;
  labelTitleStyle?: StyleProp<TextStyle>;
  labelSubtitleStyle?: StyleProp<TextStyle>;
  labelSubtitleBoldStyle?: StyleProp<TextStyle>;
  value: number;
  minValue: number;
  maxValue: number;
  /** Also hears each new `value` once. */
  onChange: (count: number) => void;
  style?: StyleProp<ViewStyle>;
  allowTyping?: boolean;
  disabled?: boolean;
  testID?: string;
};

export function NumberPicker({
  labelTitle = '',
  'aria-label': spokenTitle = labelTitle,
  labelSubtitle,
  labelSubtitleBold,
  labelTitleStyle,
  labelSubtitleStyle,
  labelSubtitleBoldStyle,
  value,
  minValue,
  maxValue,
  onChange,
  style,
  allowTyping = false,
  disabled = false,
  testID,
}: NumberPickerProps) {
  const [shownCount, setShownCount] = useState(value);
  const [isFocused, setIsFocused] = useState(false);
  const { titleId, spoken } = useSpokenTitle(spokenTitle);

  const followCaller = useEffectEvent(() => {
    setShownCount(value);
    onChange(value);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once for each new value.
  useEffect(() => followCaller(), [value]);

  function report(count: number) {
    setShownCount(count);
    onChange(count);
  }

  // Reported at once, since the next press doesn't end the editing on a phone. A count that is too low may be half typed.
  function type(text: string) {
    const count = Math.min(Number(toPlainDigits(text).replace(/\D/g, '')), maxValue);
    if (count >= minValue) report(count);
    else setShownCount(count);
  }

  return (
    <Wrap style={style}>
      {/* An empty column would still take all the room that the caller's own label needs. */}
      {(labelTitle !== '' || !!labelSubtitle) && (
        <NumberPickerLabel>
          <LabelTitle nativeID={titleId} style={labelTitleStyle}>
            {labelTitle}
          </LabelTitle>
          {!!labelSubtitle && (
            <SubTitleWrap>
              <LabelSubtitle style={labelSubtitleStyle}>{labelSubtitle}</LabelSubtitle>
              {!!labelSubtitleBold && <LabelSubtitle style={labelSubtitleBoldStyle}>{labelSubtitleBold}</LabelSubtitle>}
            </SubTitleWrap>
          )}
        </NumberPickerLabel>
      )}
      <NumberPickerGroup>
        <StepButton
          icon="minus"
          name={`${spokenTitle} −`}
          disabled={disabled || value <= minValue}
          onPress={() => report(value - 1)}
          testID={testID && `${testID}-minus`}
        />
        <PickerNumberWrap>
          {allowTyping ? (
            <Outline $isFocused={isFocused}>
              <PickerNumber
                {...spoken}
                testID={testID && `${testID}-input`}
                value={String(shownCount)}
                maxLength={2}
                keyboardType="number-pad"
                returnKeyType="done"
                selectTextOnFocus
                onChangeText={type}
                onFocus={() => setIsFocused(true)}
                onBlur={() => setIsFocused(false)}
                // A bound that takes a typed count's place is reported too: what is shown is what gets booked.
                onEndEditing={() => report(Math.min(Math.max(shownCount, minValue), maxValue))}
                $isFocused={isFocused}
              />
            </Outline>
          ) : (
            <PickerNumberText>{value}</PickerNumberText>
          )}
        </PickerNumberWrap>
        <StepButton
          icon="plus"
          name={`${spokenTitle} +`}
          disabled={disabled || value >= maxValue}
          onPress={() => report(value + 1)}
          testID={testID && `${testID}-plus`}
        />
      </NumberPickerGroup>
    </Wrap>
  );
}

type StepButtonProps = {
  icon: 'minus' | 'plus';
  name: string;
  disabled: boolean;
  onPress: () => void;
  testID?: string;
};

function StepButton({ icon, name, disabled, onPress, testID }: StepButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <PickerButton
      testID={testID}
      role="button"
      aria-label={name}
      disabled={disabled}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onPress={onPress}
      $isDisabled={disabled}
      $isPressed={isPressed}
    >
      <PickerButtonIcon name={icon} $isDisabled={disabled} />
    </PickerButton>
  );
}
