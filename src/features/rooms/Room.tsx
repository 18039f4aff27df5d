import { type MessageKey, useLocale } from '@/core/locale';
import { FACILITY_TYPE_BED, FACILITY_TYPE_ROOM_FEATURE } from '@/core/utils';
import type { BnbRoom, RoomFacilityGroup } from '@/data/http';
import { ROOM_TYPE } from '@/data/rules/roomTypes';
import { POPOVER_TYPES } from '@/ui/popover';
import { FeaturesLabel } from '@/ui/widgets/FeaturesLabel';
import { Labels } from './Room.styles';

type RoomProps = {
  type: number;
  facilities?: RoomFacilityGroup[];
  roomSize?: BnbRoom['size'];
  hasMultiBedTypes?: boolean;
};

const ROOM_KINDS: Record<number, { iconName: string; text: MessageKey }> = {
  [ROOM_TYPE.BUILDING]: { iconName: 'ov-icon-villa', text: 'view.tag.whole_building' },
  [ROOM_TYPE.MIX_DORM]: { iconName: 'ov-icon-backpackers-room-mixed', text: 'view.tag.mix_dorm' },
  [ROOM_TYPE.FEMALE_DORM]: { iconName: 'ov-icon-backpackers-room-woman', text: 'view.tag.female_dorm' },
  [ROOM_TYPE.MALE_DORM]: { iconName: 'ov-icon-backpackers-room-man', text: 'view.tag.male_dorm' },
  [ROOM_TYPE.FLOOR]: { iconName: 'ov-icon-shared-room', text: 'view.tag.whole_floor' },
};
const PRIVATE_ROOM = { iconName: 'ov-icon-private-room', text: 'view.tag.private_room' } as const;

const FACILITY_TYPE_HIGHLIGHT = 14;

/** What stands out about a room, in two columns. */
export function Room({ type, facilities = [], roomSize = 0, hasMultiBedTypes = false }: RoomProps) {
  const { t } = useLocale();
  const getGroup = (groupType: number) => facilities.find((group) => group.type === groupType)?.roomFacilities ?? [];
  const getFeature = (groupType: number, ids: number[]) => {
    const feature = getGroup(groupType).findLast(({ id, owned }) => owned && ids.includes(Number(id)));
    return feature && { iconName: feature.icon || 'ov-icon-star', text: feature.name };
  };

  const kind = ROOM_KINDS[type] ?? PRIVATE_ROOM;
  const size = Number.parseFloat(String(roomSize));
  const labels = [
    { iconName: kind.iconName, text: t(kind.text) },
    getFeature(FACILITY_TYPE_ROOM_FEATURE, [55, 56]),
    size > 0 && { iconName: 'ov-icon-room-size', text: `${roomSize}${t('view.tag.square_meter', size)}` },
    getFeature(FACILITY_TYPE_HIGHLIGHT, [132, 133]),
  ].filter((label) => !!label);

  return (
    <Labels>
      {labels.map(({ iconName, text }) => (
        <FeaturesLabel key={iconName + text} iconName={iconName} text={text} />
      ))}
      {!!hasMultiBedTypes && (
        <FeaturesLabel
          iconName="ov-icon-double"
          text={t('multi_bed_type_title')}
          popoverContent={t('multi_bed_type_tooltip')}
          // The box opens towards the middle of the screen.
          popoverPosition={labels.length % 2 === 0 ? POPOVER_TYPES.RIGHT_BOTTOM : POPOVER_TYPES.LEFT_BOTTOM}
        />
      )}
      {getGroup(FACILITY_TYPE_BED).map(({ id, name }) => (
        <FeaturesLabel key={id} testID={`bedtype-${id}`} iconName="ov-icon-double" text={name} />
      ))}
    </Labels>
  );
}
