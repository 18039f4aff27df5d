import { useLocale } from '@/core/locale';
import type { GroupListItem } from '@/data/http';
import { DEFAULT_INITIAL_LOAD_COUNT } from '@/data/rules/groupAndCruise';
import { CheckIcon, ClockIcon, getGuaranteeStatusIcon } from '../guaranteeIcons';
import { formatAvailableDates } from './formatAvailableDates';
import { DateChip, Dates, DateText, More, MoreText, Title, Wrapper } from './GroupDateDescriptions.styles';

type GroupDateDescriptionsProps = {
  availableDates: NonNullable<GroupListItem['availableDates']>;
  handleEllipsisClick: () => void;
};

/** The next departures of a tour, with a way to all of them. */
export function GroupDateDescriptions({ availableDates, handleEllipsisClick }: GroupDateDescriptionsProps) {
  const { t } = useLocale();
  const { displayDates, totalCount } = formatAvailableDates(availableDates);
  return (
    <Wrapper>
      <Title>{t('view_git_block_inblock_departure_date')}</Title>
      <Dates>
        {displayDates.map(({ text, date, guaranteeStatus }) => (
          <DateChip key={`${date}-${guaranteeStatus}`}>
            {getGuaranteeStatusIcon(guaranteeStatus, { CheckIcon, ClockIcon })}
            <DateText>{text}</DateText>
          </DateChip>
        ))}
        {totalCount > DEFAULT_INITIAL_LOAD_COUNT && (
          <More testID="group-dates-more" role="link" onPress={handleEllipsisClick}>
            <MoreText>{t('git_list_card_more')}</MoreText>
          </More>
        )}
      </Dates>
    </Wrapper>
  );
}
