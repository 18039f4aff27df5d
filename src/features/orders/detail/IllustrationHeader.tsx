/*
 * Draws the notices at the head of a booked order. If the travellers' details are still wanted, a
 * block with the deadline comes first, followed by a button when the caller supplies an action.
 * The refund status always comes last, with its wording, colour and icon taken from
 * getRefundStatus. CollectionRow is exported so that the same deadline row can be used elsewhere.
 */
import { useLocale } from '@/core/locale';
import { colors } from '@/ui/tokens';
import { toSlashes } from '../headerNotice';
import {
  ButtonSet,
  ButtonSetColumn,
  CheckIcon,
  NoticeBlock,
  NoticeIcon,
  NoticeRow,
  StyledButton,
  SubTitle,
  SubTitleWrapper,
} from './orderHeader.styles';
import { getRefundStatus, type RefundFacts } from './refundStatus';

type IllustrationHeaderProps = RefundFacts & {
  infoCollection?: {
    isShowInfoCollectionNotice: boolean;
    infoCollectionExpiredTime?: string | null;
    /** Missing where the order gives no access to the form. */
    buttonAction?: () => void;
  };
};

/** Until when a booked order can be cancelled, and what that gives back. */
export function IllustrationHeader({ infoCollection, ...facts }: IllustrationHeaderProps) {
  // A refund rule ends without any input changing, so each drawing looks at the clock.
  'use no memo';
  const { t } = useLocale();
  // The moment is passed in as an argument, so the result follows from the facts, the time and the
  // language given here.
  const { text, color, isFree } = getRefundStatus(facts, Date.now(), t);
  // Comparing with `true` covers a missing `infoCollection` as well, and it lets TypeScript treat
  // the object as present wherever `isCollecting` holds below.
  const isCollecting = infoCollection?.isShowInfoCollectionNotice === true;

  return (
    <>
      {!!isCollecting && (
        <>
          <NoticeBlock>
            <CollectionRow expiredTime={infoCollection.infoCollectionExpiredTime} />
          </NoticeBlock>
          {!!infoCollection.buttonAction && (
            <ButtonSet>
              <ButtonSetColumn $top>
                <StyledButton testID="order-header-fill-btn" onPress={infoCollection.buttonAction}>
                  {t('member_order_highlight_block_customer_info_unfilled_btn')}
                </StyledButton>
              </ButtonSetColumn>
            </ButtonSet>
          )}
        </>
      )}
      <NoticeBlock $isLast $bgColor={colors.neutral[0]} $top={isCollecting}>
        <NoticeRow testID="order-refund-status">
          {isFree ? <CheckIcon /> : <NoticeIcon color={color} />}
          <SubTitleWrapper>
            <SubTitle $color={color}>{text}</SubTitle>
          </SubTitleWrapper>
        </NoticeRow>
      </NoticeBlock>
    </>
  );
}

/**
 * `isBelow` asks for the row's `$top` styling, for use under another row. The header above leaves
 * it out because its row stands first in the block.
 */
type CollectionRowProps = { expiredTime?: string | null; isBelow?: boolean };

/** Until when the travellers' details are wanted. */
export function CollectionRow({ expiredTime, isBelow = false }: CollectionRowProps) {
  const { t } = useLocale();
  return (
    <NoticeRow $top={isBelow}>
      <NoticeIcon color={colors.warning[5]} />
      <SubTitleWrapper>
        <SubTitle $color={colors.warning[6]}>
          {t('member_order_highlight_block_customer_info_unfilled', { datetime: toSlashes(expiredTime) })}
        </SubTitle>
      </SubTitleWrapper>
    </NoticeRow>
  );
}
