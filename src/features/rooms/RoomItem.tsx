/*
 * Draws one room as a card: a header, the room's facts, a button to the room info page and its
 * rate plans. The plans beyond the first few stay hidden until the reader unfolds them. What the
 * plan cards need but this component does not use itself travels through the rest object
 * `context`, while policy presses and plan selections come back through the callbacks made here.
 */
import { useState } from 'react';

import { dateLibrary, useLocale } from '@/core/locale';
import type { BnbRoom, RatePlan, RoomRefundPolicy } from '@/data/http';
import { navigate, ROUTE_NAME_MAP } from '@/navigation';
import { Button } from '@/ui/widgets/Button';
import { TouchableText } from '@/ui/widgets/TouchableText';
import type { RoomListProps } from './blocks/RoomList.types';
import { PlanCard } from './plan/PlanCard';
import { Centre } from './plan/planCard.styles';
import { Room } from './Room';
import { RoomHeader } from './RoomHeader';
import { Card, Content, Divider } from './RoomItem.styles';

type RoomItemProps = Omit<RoomListProps, 'lodgingVoucher' | 'onDatePress'> & {
  room: BnbRoom;
  hasDivider: boolean;
  /**
   * Not destructured by the component, so it reaches each plan card inside `context`.
   */
  rtxSessionId?: string | null;
};

/**
 * Also the cut between the two slices below: with 5 plans, 3 are drawn at once and 2 after
 * unfolding; with exactly 3 there is no link.
 */
const PLANS_AT_ONCE = 3;

export function RoomItem({
  room,
  hasDivider,
  bnbType,
  partnerNameHash = '',
  bnbTimezone,
  onRatePlanSelect,
  handleHouseRuleLinkPress,
  ...context
}: RoomItemProps) {
  const { t } = useLocale();
  const [isExpanded, setIsExpanded] = useState(false);
  const { bnbId, checkinDate } = context;
  const hasMore = room.ratePlans.length > PLANS_AT_ONCE;

  // Each plan card calls this with its own policy. The stay's type and time zone are added here,
  // and a missing check-in date stays undefined instead of being formatted.
  const openPolicy = (refundPolicy?: RoomRefundPolicy) =>
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.CANCELLATION_POLICY,
      params: {
        bnbType,
        refundPolicy,
        checkInDate: checkinDate ? dateLibrary(checkinDate).format('YYYY-MM-DD') : undefined,
        timezone: bnbTimezone,
        fromViewPage: true,
      },
    });

  // Used for both slices. `context` is spread first, so the props named after it win over any of
  // the same name. The price reported on selection is the first that is not null or undefined:
  // with no `price` and a `defaultPrice` of 1200 it is 1200, while a `price` of 0 is kept as 0.
  const renderPlans = (ratePlans: RatePlan[]) =>
    ratePlans.map((ratePlan, index) => (
      <PlanCard
        key={ratePlan.id}
        {...context}
        room={room}
        ratePlan={ratePlan}
        isFirst={index === 0}
        onPolicyPress={openPolicy}
        onRatePlanSelect={() =>
          onRatePlanSelect?.({
            id: ratePlan.id,
            price: ratePlan.price ?? ratePlan.defaultPrice ?? ratePlan.meta.defaultPrice,
          })
        }
      />
    ));

  return (
    <>
      <Card testID={`room-${room.id}`}>
        <RoomHeader room={room} partnerNameHash={partnerNameHash} handleHouseRuleLinkPress={handleHouseRuleLinkPress} />
        <Content>
          <Room
            type={room.type}
            facilities={room.facilities}
            roomSize={room.size}
            hasMultiBedTypes={room.hasMultiBedTypes}
          />
          <Button
            type="outline"
            testID={`room-info-${room.id}`}
            onPress={() => navigate(ROUTE_NAME_MAP.ROOM_INFO, { bnbId, partnerNameHash, room })}
          >
            {t('view.button.see_room_info')}
          </Button>
          {renderPlans(room.ratePlans.slice(0, PLANS_AT_ONCE))}
          {!!isExpanded && renderPlans(room.ratePlans.slice(PLANS_AT_ONCE))}
          {!!hasMore && (
            <Centre>
              <TouchableText testID={`room-more-${room.id}`} onPress={() => setIsExpanded(!isExpanded)}>
                {t(isExpanded ? 'action_collapse' : 'view.link.more_rateplan')}
              </TouchableText>
            </Centre>
          )}
        </Content>
      </Card>
      {!!hasDivider && <Divider />}
    </>
  );
}
