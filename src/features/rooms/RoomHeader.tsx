import { useLocale } from '@/core/locale';
import type { BnbRoom } from '@/data/http';
import { PARTNER_NAME_HASH } from '@/data/rules/partnerNames';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { ExtraPeoplePopover } from './blocks/ExtraPeoplePopover';
import { Capacity, CapacityRow, Name, Texts } from './RoomHeader.styles';
import { RoomImage } from './RoomImage';

type RoomHeaderProps = { room: BnbRoom; partnerNameHash?: string; handleHouseRuleLinkPress: () => void };

/** The room's pictures, its name and how many it sleeps. */
export function RoomHeader({ room, partnerNameHash = '', handleHouseRuleLinkPress }: RoomHeaderProps) {
  const { t } = useLocale();
  const { maxCount = 0, age = [] } = room.extraPeople ?? {};
  const isLincoln = partnerNameHash === PARTNER_NAME_HASH['TL-Lincoln'];
  const namesMaximum =
    isLincoln || partnerNameHash === PARTNER_NAME_HASH.RTX || partnerNameHash === PARTNER_NAME_HASH.Halcyra;

  return (
    <>
      <RoomImage images={room.images} />
      <Texts>
        <Name>{room.name}</Name>
        <CapacityRow>
          <Icon type="solid" name="user" size={16} color={colors.neutral[7]} />
          <Capacity>
            {t(namesMaximum ? 'view.wording.total_guests' : 'view.wording.max_guests')}{' '}
            {isLincoln ? room.maxPeopleCapacity : room.people}
          </Capacity>
        </CapacityRow>
        {!namesMaximum && maxCount > 0 && (
          <CapacityRow>
            <Icon type="solid" name="user-plus" size={16} color={colors.neutral[7]} />
            <Capacity>{`${t('view.wording.max_extra_guests').trimEnd()} ${maxCount}`}</Capacity>
            <ExtraPeoplePopover ageFeeArray={age} handleHouseRuleLinkPress={handleHouseRuleLinkPress} />
          </CapacityRow>
        )}
      </Texts>
    </>
  );
}
