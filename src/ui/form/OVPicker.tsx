import { useEffect, useEffectEvent, useRef } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { isIOS } from '@/core/config';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { colors } from '@/ui/tokens';
import { SimplePicker, type SimplePickerStyles } from './SimplePicker';

type OVPickerProps<Option extends string | number> = {
  options: readonly Option[];
  labels: readonly string[];
  selectedValue?: string | number | null;
  /** Opens the picker when it turns true. */
  showPicker: boolean;
  onSubmit: (option: Option) => void;
  /** The owner sets `showPicker` back here, so that the next press opens the picker again. */
  onPickerPresented: () => void;
  modalTitle?: string;
  cancelText?: string;
  confirmText?: string;
  buttonStyle?: StyleProp<TextStyle>;
  styles?: SimplePickerStyles;
  /** The stack in which a phone without wheels opens its picker screen. */
  navigationStack?: 'AppStack' | 'SearchStack' | 'GroupSearchStack' | 'CruiseSearchStack';
};

/** Picks one of many: a wheel over the screen on iOS, a screen of its own elsewhere. */
export function OVPicker<Option extends string | number>({
  options,
  labels,
  selectedValue = '',
  showPicker,
  onSubmit,
  onPickerPresented,
  modalTitle = '',
  cancelText = '',
  confirmText = '',
  buttonStyle,
  styles,
  navigationStack = ROUTE_NAME_MAP.APP_STACK,
}: OVPickerProps<Option>) {
  const sheet = useRef<SimplePicker<Option>>(null);

  const show = useEffectEvent(() => {
    if (isIOS) {
      sheet.current?.show();
      return;
    }
    onPickerPresented();
    navigate(navigationStack, {
      screen: ROUTE_NAME_MAP.ANDROID_PICKER,
      params: {
        title: modalTitle,
        onChange: onSubmit as (option: string | number) => void,
        pickerOptions: options,
        pickerLables: labels,
        selectedValue: selectedValue ?? '',
      },
    });
  });

  useEffect(() => {
    if (showPicker) show();
  }, [showPicker]);

  if (!isIOS) return null;
  return (
    <SimplePicker
      ref={sheet}
      cancelText={cancelText}
      confirmText={confirmText}
      buttonStyle={buttonStyle}
      itemStyle={{ color: colors.neutral[9] }}
      options={options}
      labels={labels}
      styles={styles}
      initialOptionIndex={Math.max(
        0,
        options.findIndex((option) => String(option) === String(selectedValue)),
      )}
      onSubmit={(option, isPressed) => {
        // A wheel whose option is gone from its rows tells the next one by itself, also where nothing was chosen yet.
        if (!showPicker && !isPressed && (selectedValue ?? '') === '') return;
        onPickerPresented();
        onSubmit(option as Option);
      }}
      onCancel={onPickerPresented}
    />
  );
}
