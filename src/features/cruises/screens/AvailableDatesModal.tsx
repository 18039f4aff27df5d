/*
 * Shows the departures of one cruise in a calendar that takes no choice, above a bar with two
 * buttons. The route params split in two: the cruise and its callback serve the view button, and
 * the rest becomes the calendar's settings. The cancel button closes the sheet, while the view
 * button closes it and then hands the cruise back to the opener, which decides what to open.
 */
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import type { CruiseListItem } from '@/data/http';
import { Calendar, CalendarListWrap, getCalendarWidth } from '@/features/search/blocks/Calendar';
import { useDeed, useRouteParams, useScreen } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { useOwnWidth } from '@/ui/widgets/useOwnWidth';
import { getDepartureCalendar } from '../departureCalendar';
import { ButtonWrapper, Container, Wrapper } from './AvailableDatesModal.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    AvailableDatesModal: {
      title?: string;
      /** The searched range, "YYYY-MM-DD". */
      startDate?: string | null;
      endDate?: string | null;
      /** When the cruise departs. */
      dates?: readonly string[];
      /**
       * The view button needs both this and onCardPress to do more than close the sheet.
       */
      cruise?: CruiseListItem;
      onCardPress?: (cruise: CruiseListItem) => void;
    };
  }
}

const CLOSING_MS = 100;

/** All departures of a cruise in a calendar to look at. */
export function AvailableDatesModal() {
  // Whatever is not taken out by name here goes on to getDepartureCalendar, so a new param that is
  // not about dates should be named too.
  const { cruise, onCardPress, ...departures } = useRouteParams('AvailableDatesModal');
  const screen = useScreen();
  const { width, onLayout } = useOwnWidth();
  // The initialiser runs only on the first render, so the calendar's settings stay the same while
  // the sheet is open, even if its params change.
  const [{ firstEnableDate, ...calendar }] = useState(() => getDepartureCalendar(departures));

  // The cruise and the callback are held by the timer's closure, so the call still works after
  // this sheet is gone.
  const [openCruise] = useDeed(() => {
    screen.close();
    // The page would open below a sheet that is still closing.
    if (cruise && onCardPress) setTimeout(() => onCardPress(cruise), CLOSING_MS);
  });

  return (
    <Container onLayout={onLayout}>
      <CalendarListWrap width={getCalendarWidth(width)}>
        <Calendar
          {...calendar}
          startDate={firstEnableDate}
          firstEnableDate={firstEnableDate}
          isAllowSelectOnlyOneDate
          disableSelectBefore={false}
          isPreview
          isActivity
          disableMarkSelect
          disableMarkToday
          onCalendarDatePress={() => undefined}
        />
      </CalendarListWrap>
      <Footer onSubmit={openCruise} />
    </Container>
  );
}

/**
 * Cancel closes the screen from here, while the view button leaves the closing to onSubmit, which
 * has to close first and open afterwards.
 */
function Footer({ onSubmit }: { onSubmit?: () => void }) {
  const { t } = useLocale();
  const screen = useScreen();
  const { bottom } = useSafeAreaInsets();
  return (
    <Wrapper $bottomInset={bottom}>
      <ButtonWrapper>
        <Button type="outline" level="secondary" testID="available-dates-cancel-btn" onPress={screen.close}>
          {t('common_cancel')}
        </Button>
        <Button testID="available-dates-view-btn" onPress={onSubmit}>
          {t('git_list_check_tour_popup_btn_click_to_view')}
        </Button>
      </ButtonWrapper>
    </Wrapper>
  );
}
