import { useLocale } from '@/core/locale';
import { getFormatDate } from '@/core/time';
import { BNB_TYPE, TAGGING_TYPE_ID } from '@/core/utils';
import type { GroupListItem } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Card } from '../blocks/Card';
import { GroupDateDescriptions } from './GroupDateDescriptions';

type GroupCardProps = {
  group: GroupListItem;
  onCardPress: (group: GroupListItem) => void;
  /** The days between which the guest searches. */
  departureFrom: string;
  departureTo: string;
};

/** One tour of the list. */
export function GroupCard({ group, onCardPress, departureFrom, departureTo }: GroupCardProps) {
  const { t } = useLocale();
  const { id, availableDates = [] } = group;
  const tags = group.tags?.filter(({ type }) => type === TAGGING_TYPE_ID.PROPERTY) ?? [];

  function openDates() {
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.GROUP_DATE_LIST,
      params: {
        availableDates,
        groupId: id,
        departureFrom: getFormatDate(departureFrom, 'YYYY/MM/DD'),
        departureTo: getFormatDate(departureTo, 'YYYY/MM/DD'),
      },
    });
  }

  return (
    <Card testID={`group-card-${id}`} onCardPress={() => onCardPress(group)}>
      <Card.Header>
        <Card.Image image={group.image} />
        <Card.BadgeWrapper>
          {!!group.isSelected && <Card.HighlightBadge>{t('git_list_highly_recommended')}</Card.HighlightBadge>}
          <Card.WordingBadge>{t('git_list_activity_days', { n: group.activityDays })}</Card.WordingBadge>
        </Card.BadgeWrapper>
      </Card.Header>
      <Card.Content>
        <Card.GuaranteedTag guaranteeStatus={group.guaranteeStatus} />
        <Card.Title>{group.name}</Card.Title>
        {tags.length > 0 && <Card.SummaryTags tags={tags} />}
        <Card.Descriptions>
          <GroupDateDescriptions availableDates={availableDates} handleEllipsisClick={openDates} />
        </Card.Descriptions>
        <Card.PriceInfo activity={group} from="List" bnbTypeId={BNB_TYPE.GROUP} />
      </Card.Content>
    </Card>
  );
}
