/*
 * Lists the first departure dates after an icon and a title, and ends with a link when there are
 * more than fit. It returns a fragment, so the parent decides how the pieces flow.
 */
import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { DateText, MoreLink } from './CruiseCard.styles';

type CruiseDateDescriptionsProps = {
  departureDateTitle?: string;
  /** "YYYY-MM-DD" */
  availableDates: readonly string[];
  maxDisplayDays?: number;
  handleEllipsisClick?: () => void;
  ellipsisText?: string;
  testID?: string;
};

/** The first days on which a cruise departs, with the way to the others. The row around it wraps them. */
export function CruiseDateDescriptions({
  departureDateTitle,
  availableDates,
  maxDisplayDays = 3,
  handleEllipsisClick,
  ellipsisText,
  testID,
}: CruiseDateDescriptionsProps) {
  const { formatDate } = useLocale();
  const hasMore = availableDates.length > maxDisplayDays;
  // Takes the dates in the order given, without sorting. Each date is also a React key, so they
  // must be distinct.
  const days = availableDates.slice(0, maxDisplayDays);
  // With 7 dates and a limit of 5, all five end in a comma because the link follows; with 3 dates,
  // the last has none.
  return (
    <>
      <Icon type="line" name="calendar" size={16} color={colors.neutral[6]} />
      <DateText>{departureDateTitle}</DateText>
      {days.map((day, index) => (
        <DateText key={day}>
          {formatDate(day, 'MM/DD(dd)')}
          {hasMore || index < days.length - 1 ? ',' : ''}
        </DateText>
      ))}
      {!!hasMore && (
        <MoreLink testID={testID} onPress={handleEllipsisClick}>
          {ellipsisText}
        </MoreLink>
      )}
    </>
  );
}
