/*
 * Renders one stay as a card with photo, order number, city, name and dates, and a button that
 * leads to the review form. Everything shown comes from the list item passed in; only the member's
 * token is read from the store, because the form's address is built from it. The city line is a
 * component of its own, which the rows of reviewed stays use too.
 */
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { ReviewListItem } from '@/data/http';
import { useAppSelector } from '@/data/store';
import { withMember } from '@/data/withMember';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { getImageWithSize } from '@/ui/widgets/getImageWithSize';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { getDaysText } from './getDaysText';
import { Body, ButtonPlace, Card, CityWrap, Days, Name, Note, Row, SmallText } from './ReviewCard.styles';

/** A stay that waits for the member's review. */
export function ReviewCard({ data: { order, bnb } }: { data: ReviewListItem }) {
  const { t } = useLocale();
  // The selector subscribes the card to the token, so a press uses the one of the latest render.
  const token = useAppSelector(({ user }) => user.token);

  // Builds the address at the press, not at render, by combining the order's reviewUrl with the
  // token, and logs the click after asking for the navigation.
  function writeReview() {
    navigate(ROUTE_NAME_MAP.REVIEW_FORM, { source: withMember(order.reviewUrl, token) });
    ZuRivivere.logEvent('review_click_write_review', { bnb_id: bnb.id });
  }

  // The order number is part of each testID, so that cards in one list can be told apart. An
  // activity shows no city, which leaves the order number alone in its row.
  return (
    <Card testID={`review-card-${order.orderId}`}>
      <PlaceHolderFastImage
        source={{ uri: getImageWithSize(bnb.photoUrl) }}
        defaultSource={DEFAULT_IMAGE.BNB}
        style={{ width: '100%', height: 180 }}
      />
      <Body>
        <Row>
          <SmallText>{`#${order.orderId}`}</SmallText>
          {!bnb.isActivity && <City name={bnb.cityName} />}
        </Row>
        <Name numberOfLines={1}>{bnb.name}</Name>
        <Days>{getDaysText(order.checkInDate, order.checkOutDate)}</Days>
        <ButtonPlace>
          <Button isFluid testID={`write-review-${order.orderId}`} onPress={writeReview}>
            {t('member.review_write')}
          </Button>
        </ButtonPlace>
        <Note>{t('member.review_write_note')}</Note>
      </Body>
    </Card>
  );
}

/**
 * Exported for ReviewItem. Both callers leave it out for activities, so the check on isActivity is
 * theirs and not made here.
 */
export function City({ name }: { name: string | undefined }) {
  return (
    <CityWrap>
      <Icon name="map-marker" size={16} color={colors.neutral[6]} />
      <SmallText numberOfLines={1}>{name}</SmallText>
    </CityWrap>
  );
}
