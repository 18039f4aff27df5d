/*
 * Draws a tag icon and a line of text for a coupon, or nothing at all when there is no text.
 */
import { useLocale } from '@/core/locale';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { DangerText, Line, LineIcon } from '../plan/planCard.styles';

/** Names the coupon that is already taken off the price. */
export function CouponDisplayText({ displayText = '' }: { displayText?: string }) {
  const { t } = useLocale();
  // Covers both a missing text, which defaults to an empty one, and an empty text, so callers need
  // not check first.
  if (!displayText) return null;
  return (
    <Line>
      <LineIcon>
        <Icon type="solid" name="tag" size={16} color={colors.danger[5]} />
      </LineIcon>
      <DangerText>{`${t('view.block.promotion_wording')} ${displayText}`}</DangerText>
    </Line>
  );
}
