import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Modal, Platform } from 'react-native';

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
export function DatePicker({ date, minimumDate, maximumDate, ...rest }: DatePickerProps) {
  const props = {
    ...rest,
    date: toNoon(date),
    minimumDate: minimumDate && toNoon(minimumDate),
    maximumDate: maximumDate && toNoon(maximumDate),
  };
  if (Platform.OS === 'android') return <AndroidDialog {...props} />;
  return (
    <Modal transparent animationType="fade" visible={props.isOpen} onRequestClose={props.onCancel}>
      <WheelDialog {...props} />
    </Modal>
  );
}

// For past years, the picker goes by the zone's hours of that time and the engine by its present ones. Around midnight
// that is another day, also in the answer, which keeps the time of day that the picker opened with.
const toNoon = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), 12);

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
  isOpen,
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
  /** By a press, until the next opening. A wheel that still turns tells where it stops while the dialog fades away. */
  const isConfirmed = useRef(false);
  useEffect(() => {
    if (isOpen) isConfirmed.current = false;
  }, [isOpen]);

  return (
    <DatePickerDialog
      title={title}
      confirmText={confirmText}
      cancelText={cancelText}
      onConfirm={() => {
        isConfirmed.current = true;
        onConfirm(chosenDate);
      }}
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
        onValueChange={(_, newDate) => {
          setChosenDate(newDate);
          if (isConfirmed.current) onConfirm(newDate);
        }}
      />
    </DatePickerDialog>
  );
}
