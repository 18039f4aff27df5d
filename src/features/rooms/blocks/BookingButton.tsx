/*
 * Draws the button that starts a booking, with an icon in front when booking is instant. It keeps
 * no state and leaves repeated presses to the caller.
 */
import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Box, ButtonText } from './BookingButton.styles';

type BookingButtonProps = {
  /** "Book" when there is none. */
  buttonText?: string;
  /** The booking is confirmed at once. */
  instantBooking: boolean;
  /**
   * Anything but "filled" gets the outlined look; left out, it is "filled".
   */
  type?: 'filled' | 'outline';
  onPress: () => void;
  testID?: string;
};

export function BookingButton({ buttonText, instantBooking, type = 'filled', onPress, testID }: BookingButtonProps) {
  const { t } = useLocale();
  // Worked out once, so that box and text agree.
  const isFilled = type === 'filled';
  return (
    <Box $isFilled={isFilled} accessibilityRole="button" testID={testID} onPress={onPress}>
      {!!instantBooking && <Icon type="solid" name="instant-book" size={16} color={colors.warning[5]} />}
      <ButtonText $isFilled={isFilled}>{buttonText || t('view.button.book')}</ButtonText>
    </Box>
  );
}
