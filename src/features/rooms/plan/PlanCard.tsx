import { useLocale } from '@/core/locale';
import { BNB_TYPE } from '@/core/utils';
import type { BnbRoom, RatePlan, RoomRefundPolicy } from '@/data/http';
import { useBnb } from '@/data/queries/useBnb';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { getRoomUnitWording } from '@/data/rules/roomDistribution';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { CouponDisplayText } from '../blocks/CouponDisplayText';
import { RATE_PLAN_INVENTORY_STATUS } from '../blocks/inventoryStatus';
import { PaidItems } from '../blocks/PaidItems';
import { RefundPolicy } from '../blocks/RefundPolicy';
import type { RoomContext } from '../blocks/RoomList.types';
import { PlanCardFooter } from './PlanCardFooter';
import {
  BestChoice,
  BestChoiceText,
  Body,
  Card,
  FoodText,
  Label,
  Line,
  LineIcon,
  Lines,
  Title,
} from './planCard.styles';
import { getFoodContent } from './planWording';
import { getIsShowOvCoupon } from './refundTerms';
import { THSRPlanCardFooter } from './THSRPlanCardFooter';
import { THSRRefundPolicyButton } from './THSRRefundPolicyButton';

type PlanCardProps = RoomContext & {
  room: BnbRoom;
  ratePlan: RatePlan;
  /** Keeps a distance from what stands above. */
  isFirst: boolean;
  /** A partner's reference that checkout sends back. */
  rtxSessionId?: string | null;
  onPolicyPress: (refundPolicy?: RoomRefundPolicy) => void;
  onRatePlanSelect?: () => void;
};

/** One rate plan of a room: what it includes, what it costs, and the way to checkout. */
export function PlanCard({
  room,
  ratePlan,
  bnbId,
  checkinDate,
  checkOutDate,
  isFirst,
  rtxSessionId = null,
  onPolicyPress,
  onPickerSearch,
  onRatePlanSelect,
  isFromFavorite = false,
  isFromProperty = false,
  onLayout,
}: PlanCardProps) {
  const texts = useLocale();
  const { t } = texts;
  const { bnb } = useBnb({ bnbId, isFromProperty });
  if (!bnb) return null;

  const { meta, foods = [], paidItems, refundPolicy } = ratePlan;
  const { inventory, cleanFee = 0 } = meta;
  const isTHSRHoliday = bnb.bnbType === BNB_TYPE.THSR_BNB;
  const isRTX = bnb.partnerNameHash === PARTNER_NAME_HASH.RTX;
  const isLincoln = bnb.partnerNameHash === PARTNER_NAME_HASH['TL-Lincoln'];
  const isPartner = bnb.partnerNameHash === PARTNER_NAME_HASH.Halcyra;
  const isBookable = meta.inventoryStatus === RATE_PLAN_INVENTORY_STATUS.BOOKABLE;
  const offer = {
    bnb,
    room,
    ratePlan,
    isBookable,
    hasCleanFee: !isRTX && !isLincoln && cleanFee > 0,
    showUrgency: !isRTX && isBookable && inventory >= 1 && inventory <= 5,
    roomUnit: getRoomUnitWording(room.type, inventory, t),
    isFromProperty,
    onPickerSearch,
  };

  return (
    <Card
      $isFirst={isFirst}
      testID={`rateplan-${room.id}-${ratePlan.id}`}
      onLayout={onLayout?.(`${room.id}-${ratePlan.id}`)}
    >
      {!isFromFavorite && !!meta.isRecommend && (
        <BestChoice>
          <Icon type="solid" name="thumbs-up" size={16} color={colors.success[6]} />
          <BestChoiceText>{t('view.best_choice_wording')}</BestChoiceText>
        </BestChoice>
      )}
      <Body>
        <Title>{isPartner && !ratePlan.name ? t('rate_plan_title_default') : ratePlan.name}</Title>
        <Lines>
          {foods.length > 0 && (
            <Line>
              <LineIcon>
                <Icon type="solid" name="breakfast" size={16} color={colors.success[6]} />
              </LineIcon>
              <FoodText>{getFoodContent(foods, texts)}</FoodText>
            </Line>
          )}
          {!!isBookable && !!isTHSRHoliday && <THSRRefundPolicyButton onPress={() => onPolicyPress(refundPolicy)} />}
          {!!isBookable && !isTHSRHoliday && !!refundPolicy && (
            <RefundPolicy refundPolicy={refundPolicy} onPolicyPress={onPolicyPress} />
          )}
          {!!ratePlan.bedTypeName && <Label>{ratePlan.bedTypeName}</Label>}
          {paidItems.length > 0 && <PaidItems room={room} paidItems={paidItems} />}
          {getIsShowOvCoupon(meta) && <CouponDisplayText displayText={meta.ovCoupon?.displayText} />}
        </Lines>
      </Body>
      {isTHSRHoliday ? (
        <THSRPlanCardFooter {...offer} hasSelectedDate={!!checkinDate && !!checkOutDate} />
      ) : (
        <PlanCardFooter {...offer} rtxSessionId={rtxSessionId} onRatePlanSelect={onRatePlanSelect} />
      )}
    </Card>
  );
}
