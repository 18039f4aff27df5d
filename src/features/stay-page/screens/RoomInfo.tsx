/*
 * Shows one room from the route's parameters alone, without a request of its own. The facts come
 * first, and a row whose value is missing is left out. The facility groups follow in the order
 * they arrive, each drawn by FacilityGroup. The partner's hash decides which number of guests is
 * shown, under which label, and whether extra guests are mentioned.
 */
import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useLocale } from '@/core/locale';
import { FACILITY_TYPE_BED, FACILITY_TYPE_ROOM_FEATURE } from '@/core/utils';
import type { BnbRoom, RoomFacilityGroup } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { ExtraPeoplePopover } from '@/features/rooms/blocks/ExtraPeoplePopover';
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { POPOVER_TYPES } from '@/ui/popover';
import { BlockSpace } from '@/ui/widgets/detailPage';
import { FeaturesLabel } from '@/ui/widgets/FeaturesLabel';
import { getRoomFacilityText } from '../roomFacilityText';
import {
  Bold,
  Fact,
  FactRow,
  Facts,
  Groups,
  GroupTitle,
  Labels,
  RoomName,
  Scroller,
  Separator,
} from './RoomInfo.styles';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    RoomInfo: { title?: string; bnbId?: number; partnerNameHash?: string; room: BnbRoom };
  }
}

/** Everything the stay knows about one of its rooms. */
export function RoomInfo() {
  const { room, partnerNameHash } = useRouteParams(ROUTE_NAME_MAP.ROOM_INFO);
  const { t, formatMoney } = useLocale();
  // The context is null without a provider, and the inset is then 0.
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const { name, legalLicenseId, people, maxPeopleCapacity, extraPeople, cleanPolicy, facilities = [] } = room;

  const isLincoln = partnerNameHash === PARTNER_NAME_HASH['TL-Lincoln'];
  // These two partners get the "total guests" label and no row for extra guests. Without a
  // partnerNameHash the usual rules hold.
  const hasOwnRules = isLincoln || partnerNameHash === PARTNER_NAME_HASH.RTX;
  // For a room with people 2 and maxPeopleCapacity 4, TL-Lincoln shows 4, while RTX and all others
  // show 2.
  const guests = isLincoln ? maxPeopleCapacity : people;
  // 0 hides the whole row with its fee popover, be it because of the partner or because the room
  // gives no maxCount.
  const extraGuests = hasOwnRules ? 0 : (extraPeople?.maxCount ?? 0);
  return (
    <Scroller testID="room-info" contentContainerStyle={{ paddingBottom: 16 + bottomInset }}>
      <Facts>
        <RoomName>{name}</RoomName>
        {!!legalLicenseId && (
          <FactRow>
            <Fact>
              {t('view.wording.policy_number')}
              <Bold>{legalLicenseId}</Bold>
            </Fact>
          </FactRow>
        )}
        <FactRow>
          <Fact testID="room-capacity">
            {`${hasOwnRules ? t('view.wording.total_guests') : t('view.wording.max_guests')} ${guests}`}
          </Fact>
        </FactRow>
        {extraGuests > 0 && (
          <FactRow>
            <Fact testID="room-extra-guests">
              {t('view.wording.max_extra_guests')}
              <Bold>{extraGuests}</Bold>
            </Fact>
            <ExtraPeoplePopover ageFeeArray={extraPeople?.age ?? []} />
          </FactRow>
        )}
        {!!cleanPolicy?.status && (
          <FactRow>
            <Fact testID="room-cleaning-fee">
              {t('view.wording.cleaning_fee')}
              <Bold>{`${formatMoney(cleanPolicy.fee ?? 0)} /${t('view.wording.time')}`}</Bold>
            </Fact>
          </FactRow>
        )}
      </Facts>
      <BlockSpace />
      <Groups>
        {facilities.map((group, index) => (
          <FacilityGroup
            key={group.type}
            group={group}
            hasMultiBedTypes={group.type === FACILITY_TYPE_ROOM_FEATURE && Boolean(room.hasMultiBedTypes)}
            isLast={index === facilities.length - 1}
          />
        ))}
      </Groups>
    </Scroller>
  );
}

/**
 * The parent sets hasMultiBedTypes only for the room feature group, so the extra label doesn't
 * show up under beds or other groups. The last group goes without a separator.
 */
type FacilityGroupProps = { group: RoomFacilityGroup; hasMultiBedTypes: boolean; isLast: boolean };

/**
 * Beds share one icon whatever the server sends; elsewhere an empty icon name is passed on as
 * undefined. A facility the room lacks is still listed, but marked as not supported.
 */
function FacilityGroup({ group: { type, typeName, roomFacilities }, hasMultiBedTypes, isLast }: FacilityGroupProps) {
  const { t } = useLocale();
  // Both words are handed over, and getRoomFacilityText picks one, or none if the facility isn't
  // owned or needs no payment.
  const prices = { paid: t('view.wording.paid'), free: t('view.wording.free') };
  // The multi-bed label comes after all facilities. With 4 of them it is the fifth and, at two a
  // row, stands on the left, so its popover opens to the right; with 3 it stands on the right and
  // opens to the left.
  const isLeft = roomFacilities.length % 2 === 0;
  return (
    <>
      <GroupTitle>{typeName}</GroupTitle>
      <Labels>
        {roomFacilities.map((facility) => (
          <FeaturesLabel
            key={facility.id}
            iconName={type === FACILITY_TYPE_BED ? 'ov-icon-double' : facility.icon || undefined}
            text={getRoomFacilityText(facility, type, prices)}
            isSupported={Boolean(facility.owned)}
          />
        ))}
        {!!hasMultiBedTypes && (
          <FeaturesLabel
            iconName="ov-icon-double"
            text={t('multi_bed_type_title')}
            popoverContent={t('multi_bed_type_tooltip')}
            popoverPosition={isLeft ? POPOVER_TYPES.RIGHT_BOTTOM : POPOVER_TYPES.LEFT_BOTTOM}
          />
        )}
      </Labels>
      {!isLast && <Separator />}
    </>
  );
}
