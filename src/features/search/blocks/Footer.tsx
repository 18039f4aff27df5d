/*
 * Turns a start and an end date into a line of text and places the submit button under it.
 * getSummary picks the stay or the departure wording, or the hint while the range is open, and
 * getButton picks the label with its matching testID. The dates belong to the caller; the button
 * stays disabled until there is an end date.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { dateLibrary, useLocale } from '@/core/locale';
import { countNights } from '@/core/time';
import { Button } from '@/ui/widgets/Button';
import { Bar, ButtonSlot, Summary } from './Footer.styles';

type FooterProps = {
  startDate?: string | null;
  endDate?: string | null;
  /** Stands in the summary's place while the range is incomplete. */
  dateRangeHint?: string;
  onSubmit?: () => void;
  /** The screen is a step of a longer way. */
  nextStep?: boolean;
  /** The range is one of departures. */
  isGroup?: boolean;
  /** The button starts a search. */
  isInstantSearch?: boolean;
};

const DATE = 'YYYY/MM/DD (dd)';

/** Below a calendar: the chosen range, and the button that takes it. */
export function Footer({
  startDate,
  endDate,
  dateRangeHint,
  onSubmit,
  nextStep = false,
  isGroup = false,
  isInstantSearch = true,
}: FooterProps) {
  const locale = useLocale();
  const { bottom } = useSafeAreaInsets();

  function getSummary(): string | undefined {
    // Both formatters share one signature, so isGroup only has to choose between them.
    if (startDate && endDate) return (isGroup ? getGroupDateRangeText : getDateRangeText)(startDate, endDate, locale);
    // Reached when at least one date is missing. Without an end date the hint shows, even if a
    // start is already chosen; an end date alone gives no text.
    return endDate ? undefined : dateRangeHint;
  }

  function getButton() {
    // Checked first because isInstantSearch defaults to true; a caller that sets nextStep need not
    // switch the other off.
    if (nextStep) return { label: locale.t('check.button.next_step'), testID: 'next-step-btn' };
    if (isInstantSearch) return { label: locale.t('search.button.search'), testID: 'destination-select-btn' };
    return { label: locale.t('common_confirm'), testID: 'confirm-btn' };
  }

  // Kept in a variable because the bar's minimum height (108 with text, 72 without) and the text
  // itself must agree.
  const summary = getSummary();
  const { label, testID } = getButton();
  return (
    <Bar $bottomInset={bottom} $hasSummary={Boolean(summary)}>
      {!!summary && <Summary testID="date-range-text">{summary}</Summary>}
      <ButtonSlot>
        <Button testID={testID} disabled={!endDate} onPress={onSubmit}>
          {label}
        </Button>
      </ButtonSlot>
    </Bar>
  );
}

type Locale = Pick<ReturnType<typeof useLocale>, 't' | 'formatDate'>;

function getDateRangeText(start: string, end: string, { t, formatDate }: Locale): string {
  const [from, to] = [dateLibrary(start), dateLibrary(end)];
  // An unparsable date gives an empty string, which the footer treats as no summary, so no broken
  // date or night count appears.
  if (!from.isValid() || !to.isValid()) return '';
  const nights = countNights(from, to);
  return `${formatDate(start, DATE)} - ${formatDate(end, DATE)}, ${nights} ${t('view.wording.night', nights)}`;
}

function getGroupDateRangeText(start: string, end: string, { t, formatDate }: Locale): string {
  return t('departure_date_between_with_text', {
    arrivalDate: formatDate(start, DATE),
    departureDate: formatDate(end, DATE),
  });
}
