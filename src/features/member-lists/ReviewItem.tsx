/*
 * Renders one reviewed stay as a row: a header with the order number, a pressable line that opens
 * the stay, and the member's review below it. Until the review is verified, the header also holds
 * a tag inside a popover that explains the wait. Order, stay and review all come from the one list
 * item, and the row keeps no state itself.
 */
import { useLocale } from '@/core/locale';
import { ZuRivivere } from '@/core/tracking';
import type { ReviewListItem } from '@/data/http';
import { CommentItem } from '@/features/stay-page/blocks/CommentItem';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures';
import { Icon } from '@/ui/icons/Icon';
import { POPOVER_TYPES, Popover } from '@/ui/popover';
import { colors } from '@/ui/tokens';
import { getImageWithSize, IMAGE_SIZE } from '@/ui/widgets/getImageWithSize';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import { getDaysText } from './getDaysText';
import { City } from './ReviewCard';
import { SmallText } from './ReviewCard.styles';
import { HeaderLine, Name, Product, Tag, TagText, Texts, Wrapper } from './ReviewItem.styles';

/** A stay with the member's own review. */
export function ReviewItem({ data: { order, bnb, review } }: { data: ReviewListItem }) {
  const { t } = useLocale();

  // The stay's page lies inside the main stack, so the navigation names the stack first and passes
  // the page and its bnbId as nested params.
  function openProduct() {
    navigate(ROUTE_NAME_MAP.MAIN_STACK, { screen: ROUTE_NAME_MAP.BNB, params: { bnbId: bnb.id } });
    ZuRivivere.logEvent('review_click_view', { group: 'review' });
  }

  // The tag goes away only when isVerified is exactly true: a false or undefined flag keeps it,
  // and so does an item without a review. The review block is checked separately, so such an item
  // still shows its header and stay. The photo is asked for in the SM size, since it fills only 64
  // by 64 here.
  return (
    <Wrapper testID={`review-item-${order.orderId}`}>
      <HeaderLine>
        <SmallText>{`#${order.orderId}`}</SmallText>
        {review?.isVerified !== true && (
          <Popover
            type={POPOVER_TYPES.LEFT_BOTTOM}
            contentComponent={<Popover.Text>{t('member.review.auditing_note')}</Popover.Text>}
          >
            <StatusTag />
          </Popover>
        )}
      </HeaderLine>
      <Product testID={`review-product-${order.orderId}`} onPress={openProduct}>
        <PlaceHolderFastImage
          source={{ uri: getImageWithSize(bnb.photoUrl, IMAGE_SIZE.SM) }}
          defaultSource={DEFAULT_IMAGE.BNB}
          style={{ width: 64, height: 64, borderRadius: 4 }}
        />
        <Texts>
          <Name numberOfLines={1}>{bnb.name}</Name>
          {!bnb.isActivity && <City name={bnb.cityName} />}
          <SmallText>{getDaysText(order.checkInDate, order.checkOutDate)}</SmallText>
        </Texts>
        <Icon name="chevron-right" size={24} gapWidth={0} color={colors.neutral[6]} />
      </Product>
      {/* The list uses this row again for other reviews, whose long texts begin folded. */}
      {!!review && <CommentItem key={order.orderId} comment={review} limit={60} showHostReply />}
    </Wrapper>
  );
}

/** Says that we still look at the review; the popover tells it when its box is open. */
function StatusTag({ isFocus = false }: { isFocus?: boolean }) {
  // ReviewItem writes the tag without isFocus, so the default of false gives it a transparent
  // border. The border is 2px wide in both states, so turning it on changes the colour and does
  // not move the text.
  const { t } = useLocale();
  return (
    <Tag $isFocus={isFocus} testID="review-status">
      <TagText>{t('member.review.auditing')}</TagText>
      <Icon name="exclamation-circle" size={16} gapWidth={0} color={colors.warning[5]} />
    </Tag>
  );
}
