/*
 * Draws a bar with two buttons: a stretching one for the dates and a fixed-width one for the room
 * and people counts. Dates pass through renderDate, counts through renderCount, and both take
 * their size and colours from the same look object. The component never changes the search itself:
 * a press calls the parent's callback, and new values come back as props. The only state kept here
 * is which button is held down and whether the window was narrow at mount.
 */
import { useState } from 'react';
import { Dimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { countNights } from '@/core/time';
import {
  ArrowIcon,
  Container,
  Content,
  DateButton,
  MoonBlock,
  MoonIcon,
  PlaceholderText,
  PrimaryText,
  QuantityButton,
  SecondaryText,
  Seperator,
  TextBlock,
} from './DateQuantityTrigger.styles';

export type DateQuantityTriggerProps = {
  /** The large one names its dates and counts the nights. */
  type?: 'small' | 'large';
  /** One day of departure in place of a stay's two dates. */
  isActivity?: boolean;
  /**
   * At the bottom the bar casts a shadow upwards and adds the safe-area inset to its padding; at
   * the top it has a bottom border and ignores the inset.
   */
  place?: 'top' | 'bottom';
  people: number;
  roomQuantity: number;
  /** "YYYY-MM-DD", or empty. */
  checkinDate: string;
  /**
   * Not drawn when isActivity is set; checkinDate then stands alone under the departure label.
   */
  checkoutDate: string;
  /**
   * Blocks both buttons at once and greys their dates and counts.
   */
  disabled?: boolean;
  /**
   * Called without the press event, as is onQuantityPress, so a handler with optional parameters
   * does not receive the event by accident.
   */
  onDatePress: () => void;
  onQuantityPress: () => void;
};

const NARROW_WINDOW = 320;

/** The dates and guests of a search; each opens its picker. */
export function DateQuantityTrigger({
  type = 'small',
  isActivity = false,
  place = 'bottom',
  people,
  roomQuantity,
  checkinDate,
  checkoutDate,
  disabled = false,
  onDatePress,
  onQuantityPress,
}: DateQuantityTriggerProps) {
  const { t, formatDate } = useLocale();
  const { bottom } = useSafeAreaInsets();
  // Read once by the lazy initialiser, so a later rotation or resize has no effect until the
  // component mounts again. A width of exactly 320 counts as narrow, 321 does not.
  const [isNarrow] = useState(() => Dimensions.get('window').width <= NARROW_WINDOW);
  // One value serves both buttons, so at most one of them looks pressed, and letting go of either
  // resets it to null.
  const [held, setHeld] = useState<'dates' | 'guests' | null>(null);
  const isLarge = type === 'large';
  const look = { $isLarge: isLarge, $isDisabled: disabled };
  // With either date empty this is an empty string, so the moon stands without a number. Only the
  // large stay layout shows it.
  const nights = checkinDate && checkoutDate ? countNights(checkinDate, checkoutDate) : '';

  // The label has two roles: it replaces a missing date in both sizes, and stands below a chosen
  // date only in the large one.
  const renderDate = (date: string, label: string) => {
    // Returning here keeps empty strings away from formatDate.
    if (!date) return <PlaceholderText>{label}</PlaceholderText>;
    return (
      <TextBlock {...look}>
        <PrimaryText {...look}>
          {formatDate(date, t(isNarrow ? 'index.date_format_short' : 'index.date_format'))}
        </PrimaryText>
        {!!isLarge && (
          <SecondaryText {...look} $isNarrow={isNarrow}>
            {label}
          </SecondaryText>
        )}
      </TextBlock>
    );
  };

  const renderCount = (count: number, unit: string) => (
    <TextBlock {...look} $isStretching>
      <PrimaryText {...look}>{count}</PrimaryText>
      <SecondaryText {...look}>{unit}</SecondaryText>
    </TextBlock>
  );

  // Each pair holds singular, then plural. The index is 1 only for counts above 1, so 0 and 1 take
  // the first wording and 2 takes the second.
  const roomUnits = isLarge
    ? ([t('search.wording.room'), t('search.wording.room_plural')] as const)
    : ([t('search.wording.rooms'), t('search.wording.rooms_plural')] as const);
  const peopleUnits = isLarge
    ? ([t('view.block.inblock_guest_number'), t('view.block.inblock_guest_number_plural')] as const)
    : ([t('view.block.inblock_people_number'), t('view.block.inblock_people_number_plural')] as const);

  return (
    <Container $place={place} $bottomInset={bottom}>
      <DateButton
        {...look}
        testID="date-trigger-btn"
        accessibilityRole="button"
        disabled={disabled}
        onPress={() => onDatePress()}
        onPressIn={() => setHeld('dates')}
        onPressOut={() => setHeld(null)}
        $isHeld={held === 'dates'}
      >
        <Content>
          {renderDate(
            checkinDate,
            t(isActivity ? 'package.view.block.title.datepicker_subtitle' : 'view.stay_check_in'),
          )}
          {!isActivity && (
            <>
              <TextBlock $isLarge={false}>
                <ArrowIcon size={isLarge ? 24 : 12} />
                {!!isLarge && (
                  <MoonBlock $isNarrow={isNarrow}>
                    <MoonIcon />
                    <SecondaryText>{nights}</SecondaryText>
                  </MoonBlock>
                )}
              </TextBlock>
              {renderDate(checkoutDate, t('view.stay_check_out'))}
            </>
          )}
        </Content>
      </DateButton>
      <QuantityButton
        {...look}
        testID="quantity-trigger-btn"
        accessibilityRole="button"
        disabled={disabled}
        onPress={() => onQuantityPress()}
        onPressIn={() => setHeld('guests')}
        onPressOut={() => setHeld(null)}
        $isHeld={held === 'guests'}
      >
        <Content>
          {renderCount(roomQuantity, roomUnits[roomQuantity > 1 ? 1 : 0])}
          <Seperator {...look} />
          {renderCount(people, peopleUnits[people > 1 ? 1 : 0])}
        </Content>
      </QuantityButton>
    </Container>
  );
}
