import { useLocale } from '@/core/locale';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';

type BookingButtonProps = {
  /** "Book" when there is none. */
  buttonText?: string;
  /** The booking is confirmed at once. */
  instantBooking: boolean;
  type?: 'filled' | 'outline';
  /** As wide as the card. */
  isFluid?: boolean;
  onPress: () => void;
  testID?: string;
};

const INSTANT_ICON = { type: 'solid', name: 'instant-book', color: colors.warning[5] };

export function BookingButton({
  buttonText,
  instantBooking,
  type = 'filled',
  isFluid = false,
  onPress,
  testID,
}: BookingButtonProps) {
  const { t } = useLocale();
  return (
    <Button
      type={type === 'filled' ? 'solid' : 'outline'}
      icon={instantBooking ? INSTANT_ICON : undefined}
      isFluid={isFluid}
      style={{ alignSelf: 'auto' }}
      onPress={onPress}
      testID={testID}
    >
      {buttonText || t('view.button.book')}
    </Button>
  );
}
