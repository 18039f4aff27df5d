import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

import { DatePickerDialog } from './DatePickerDialog';

export type DatePickerProps = {
  isOpen: boolean;
  /** Where the picker starts. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  title: string;
  locale: string;
  confirmText: string;
  cancelText: string;
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

/** The device's own date picker, over the screen. */
export function DatePicker(props: DatePickerProps) {
  if (Platform.OS === 'android') return <AndroidDialog {...props} />;
  return props.isOpen ? <WheelDialog {...props} /> : null;
}

function AndroidDialog({ isOpen, ...props }: DatePickerProps) {
  const open = useEffectEvent(() => {
    DateTimePickerAndroid.open({
      mode: 'date',
      value: props.date,
      minimumDate: props.minimumDate,
      maximumDate: props.maximumDate,
      title: props.title,
      positiveButton: { label: props.confirmText },
      negativeButton: { label: props.cancelText },
      onValueChange: (_, date) => props.onConfirm(date),
      onDismiss: props.onCancel,
      onError: props.onCancel,
    });
  });
  useEffect(() => {
    if (isOpen) open();
  }, [isOpen]);
  return null;
}

function WheelDialog({
  date,
  minimumDate,
  maximumDate,
  title,
  locale,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
}: DatePickerProps) {
  const [chosenDate, setChosenDate] = useState(date);
  return (
    <DatePickerDialog
      title={title}
      confirmText={confirmText}
      cancelText={cancelText}
      onConfirm={() => onConfirm(chosenDate)}
      onCancel={onCancel}
    >
      <DateTimePicker
        mode="date"
        display="spinner"
        themeVariant="light"
        locale={locale}
        value={chosenDate}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onValueChange={(_, newDate) => setChosenDate(newDate)}
      />
    </DatePickerDialog>
  );
}
