/*
 * Draws one cruise of the result list: swipeable pictures with a badge for its length, name, port,
 * first departure dates, campaign, itinerary button and price. Pressing the card or a picture
 * hands the cruise to the caller's `onCardPress`. The link after the dates opens a modal with all
 * of them, which receives the same callback.
 */
import { useWindowDimensions } from 'react-native';

import { useLocale } from '@/core/locale';
import { GA_STANDARD_EVENT, ZuRivivere } from '@/core/tracking';
import { BNB_TYPE, TAGGING_TYPE_ID } from '@/core/utils';
import type { CruiseListItem } from '@/data/http';
import { useCruiseCriteriaStore } from '@/data/store/useCruiseCriteriaStore';
import { Card } from '@/features/group-tours/blocks/Card';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { CATEGORY_TYPE } from '@/ui/categoryPictures';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { ImageSwiper } from '@/ui/widgets/ImageSwiper';
import { CruiseDateDescriptions } from './CruiseDateDescriptions';
import { QuickView } from './QuickView';

type CruiseCardProps = { cruise: CruiseListItem; onCardPress: (cruise: CruiseListItem) => void };

const PICTURE_HEIGHT = 180;
/**
 * Further dates are reached through the link, which appears from the sixth date on.
 */
const SHOWN_DAYS = 5;

/** A cruise among the results of a search. */
export function CruiseCard({ cruise, onCardPress }: CruiseCardProps) {
  // Pictures and tags may be missing and then count as empty lists; port, journey and campaign are
  // checked where they are drawn.
  const { id, name, images = [], availableDates, activityDays, port, tags = [], journey } = cruise;
  const { t, formatDate } = useLocale();
  const { width } = useWindowDimensions();
  // Only the first campaign tag is shown, even if the cruise carries several.
  const campaign = tags.find(({ type }) => type === TAGGING_TYPE_ID.CAMPAIGN);
  const testID = `cruise-card-${id}`;

  function showAllDates() {
    // Reads the criteria at the moment of the press instead of subscribing, so a change of search
    // doesn't render each card again for this.
    const { startDate, endDate } = useCruiseCriteriaStore.getState().criteria;
    // A missing date drops out together with its separator: two dates give "2030/05/01 -
    // 2030/05/31", one gives just itself. With neither, the range is empty and `trim` removes the
    // space left before the wording.
    const range = [startDate, endDate].flatMap((date) => (date ? formatDate(date, 'YYYY/MM/DD') : [])).join(' - ');
    ZuRivivere.logEvent(GA_STANDARD_EVENT.CTA_CLICK, { item_id: id });
    navigate(ROUTE_NAME_MAP.AVAILABLE_DATES_MODAL, {
      title: `${range} ${t('cruise_list_card_word_more_title')}`.trim(),
      startDate,
      endDate,
      dates: availableDates,
      cruise,
      onCardPress,
    });
  }

  // The badge lies over the pictures and takes no pointer events, so presses and swipes there
  // still reach the swiper.
  return (
    <Card testID={testID} onCardPress={() => onCardPress(cruise)}>
      <Card.Header>
        <ImageSwiper
          // The list uses this card again for other cruises, each of which begins at its first picture.
          key={id}
          images={images.map((image) => ({ url: getImageWithSize(image, IMAGE_SIZE.LG) }))}
          // The picture knows a swipe from a press, which the card around it does not.
          onPressImage={() => () => onCardPress(cruise)}
          width={Math.max(0, width)}
          height={PICTURE_HEIGHT}
          imgResizeMode="cover"
          showDirectionBtn
          showPagination={false}
          showPhotoQuantity
          type={CATEGORY_TYPE.LIST_CARD}
          testIDPrefix={testID}
          borderRadius={0}
        />
        <Card.BadgeWrapper pointerEvents="none">
          <Card.WordingBadge>{t('cruise_list_activity_days', { n: activityDays })}</Card.WordingBadge>
        </Card.BadgeWrapper>
      </Card.Header>
      <Card.Content>
        <Card.Title>{name}</Card.Title>
        <Card.DepartureFrom portName={port?.name} />
        <Card.Descriptions>
          <CruiseDateDescriptions
            departureDateTitle={t('cruise_list_departure_date_title')}
            availableDates={availableDates}
            maxDisplayDays={SHOWN_DAYS}
            ellipsisText={t('cruise_list_card_word_more')}
            handleEllipsisClick={showAllDates}
            testID={`${testID}-more-dates`}
          />
        </Card.Descriptions>
        {!!campaign && <Card.CampaignTag title={campaign.name} description={campaign.info?.description} />}
        <Card.Footer>
          {!!journey && <QuickView journey={journey} testIDPrefix={`${testID}-itinerary`} />}
          <Card.PriceInfo activity={cruise} from="List" bnbTypeId={BNB_TYPE.CRUISE} />
        </Card.Footer>
      </Card.Content>
    </Card>
  );
}
