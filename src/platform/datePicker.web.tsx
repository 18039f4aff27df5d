import { useRef } from 'react';
import { Modal } from 'react-native';

import { DatePickerDialog } from './DatePickerDialog';
import type { DatePickerProps } from './datePicker';

const toDay = (date: Date | undefined) =>
  date &&
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0')).join('-');

export const DatePicker: typeof import('./datePicker').DatePicker = ({ isOpen, ...props }) => (
  <>
    {!!isOpen && (
      <Modal transparent animationType="fade" onRequestClose={props.onCancel}>
        <DateBoxDialog {...props} />
      </Modal>
    )}
  </>
);

function DateBoxDialog({
  date,
  minimumDate,
  maximumDate,
  title,
  locale,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
}: Omit<DatePickerProps, 'isOpen'>) {
  const box = useRef<HTMLInputElement>(null);

  function confirm() {
    // A typed date may be unfinished or out of bounds; the browser then says so.
    if (!box.current?.reportValidity()) return;
    const [year = 0, month = 1, day = 1] = box.current.value.split('-').map(Number);
    onConfirm(new Date(year, month - 1, day, 12));
  }

  return (
    <DatePickerDialog
      title={title}
      confirmText={confirmText}
      cancelText={cancelText}
      onConfirm={confirm}
      onCancel={onCancel}
    >
      <input
        ref={box}
        data-testid="date-picker-input"
        type="date"
        required
        lang={locale}
        defaultValue={toDay(date)}
        min={toDay(minimumDate)}
        max={toDay(maximumDate)}
        // A browser's own boxes don't take over the page's letters.
        style={{ padding: 12, fontFamily: '-apple-system, "Segoe UI", Roboto, Arial, sans-serif', fontSize: 16 }}
      />
    </DatePickerDialog>
  );
}
