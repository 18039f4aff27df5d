/*
 * Shows up to two reminders above each other, one about self check-in and one about bookings that
 * aren't instant. Each has its own condition, and both are drawn in the same frame by Reminder.
 * The texts follow the current locale.
 */
import type { ReactNode } from 'react';

import { useLocale } from '@/core/locale';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getSelfCheckInSeparatedContent } from '@/data/rules/selfCheckIn';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { LinkText } from '@/ui/widgets/LinkText';
import { ReminderBox, ReminderDesc, ReminderText, ReminderTitle } from './ViewReminderBlock.styles';

type ViewReminderBlockProps = {
  isSelfCheckIn?: boolean;
  /** Speaks of a supplier in place of a host. */
  isActivity?: boolean;
  partnerNameHash?: string;
  /**
   * Counts as false when left out, so the reminder about waiting for an answer appears by default.
   */
  instantBooking?: boolean;
};

/** What a guest should know before booking: nobody may be there to receive them, or the booking needs an answer. */
export function ViewReminderBlock({
  isSelfCheckIn = false,
  isActivity = false,
  partnerNameHash,
  instantBooking = false,
}: ViewReminderBlockProps) {
  const { t, locale } = useLocale();
  // The sentence comes in three parts because only the middle one is a link. The parts are joined
  // again below, in this order.
  const selfCheckIn = getSelfCheckInSeparatedContent(locale, t('view.process_bar.text.desc_selfcheckin'));

  // The conditions are independent: self check-in without instant booking gives two reminders,
  // instant booking without self check-in gives none. One partner's products never show the first.
  // In the second, the description is nested in the title, so it runs on in the same paragraph.
  return (
    <>
      {!!isSelfCheckIn && partnerNameHash !== PARTNER_NAME_HASH.Halcyra && (
        <Reminder testID="self-check-in-reminder" icon="check-in" color={colors.warning[5]}>
          <ReminderTitle>{t('view.process_bar.title.title_selfcheckin')}</ReminderTitle>
          <ReminderDesc>
            {selfCheckIn.startText}
            <LinkText testID="self-check-in-link" onPress={selfCheckIn.handlePressLink}>
              {selfCheckIn.linkText}
            </LinkText>
            {selfCheckIn.endText}
          </ReminderDesc>
        </Reminder>
      )}
      {!instantBooking && (
        <Reminder testID="not-instant-reminder" icon="clock" color={colors.warning[5]}>
          <ReminderTitle>
            {t(isActivity ? 'view_highlight_non_ib_activity_1' : 'view_highlight_non_ib_bnb_1')}
            <ReminderDesc>
              {t(isActivity ? 'view_highlight_non_ib_activity_2' : 'view_highlight_non_ib_bnb_2')}
            </ReminderDesc>
          </ReminderTitle>
        </Reminder>
      )}
    </>
  );
}

type ReminderProps = { testID: string; icon: string; color: string; children: ReactNode };

/**
 * Keeps icon size, gap and text column the same for both reminders; the caller supplies just the
 * icon, its colour and the texts.
 */
function Reminder({ testID, icon, color, children }: ReminderProps) {
  return (
    <ReminderBox testID={testID}>
      <Icon type="solid" name={icon} size={20} color={color} gapWidth={8} />
      <ReminderText>{children}</ReminderText>
    </ReminderBox>
  );
}
