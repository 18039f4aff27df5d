/*
 * Stacks an optional note on the rooms left above the booking button, and turns the caller's flags
 * into the look of both.
 */
import { useLocale } from '@/core/locale';
import { BookingButton } from './BookingButton';
import { getUrgencyText } from './planWording';
import { Column, UrgencyText } from './SubmitColumn.styles';

type SubmitColumnProps = {
  buttonText: string;
  /**
   * Stretches the column and the button; otherwise the column keeps to its content, aligned to the
   * end.
   */
  fullWidth?: boolean;
  isSelected?: boolean;
  showUrgency: boolean;
  /**
   * Above 5 the note's text is empty, even with showUrgency set.
   */
  inventory: number;
  roomUnit: string;
  instantBooking: boolean;
  onPress: () => void;
  testID: string;
};

/** A book button below the number of rooms that are left. */
export function SubmitColumn({
  buttonText,
  fullWidth = false,
  isSelected = false,
  showUrgency,
  inventory,
  roomUnit,
  instantBooking,
  onPress,
  testID,
}: SubmitColumnProps) {
  const { t } = useLocale();
  return (
    <Column $isFullWidth={fullWidth}>
      {!!showUrgency && <UrgencyText>{getUrgencyText({ inventory, unit: roomUnit }, t)}</UrgencyText>}
      <BookingButton
        buttonText={buttonText}
        instantBooking={instantBooking}
        isFluid={fullWidth}
        type={isSelected ? 'filled' : 'outline'}
        onPress={onPress}
        testID={testID}
      />
    </Column>
  );
}
