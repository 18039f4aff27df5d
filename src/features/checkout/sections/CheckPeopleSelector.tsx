import { useLocale } from '@/core/locale';
import { ADULT_AGE } from '@/data/rules/orderTables';
import { type ChildPlacement, getRoomUnit, type RoomSelectorValue } from '@/data/rules/roomDistribution';
import { NumberPicker } from '@/ui/form/NumberPicker';
import { AgesTitle, Badge, Badges, BadgeText, Title } from './CheckPeopleSelector.styles';
import { CHILD_ROOM_STATUS, getAdultRange, getChildRoomStatus } from './roomPlaces';

type CheckPeopleSelectorProps = {
  /** The room's place, from 0. */
  seq: number;
  roomType?: number;
  isAllowChild: boolean;
  item: RoomSelectorValue;
  capacity: number;
  /** Adults who have no room yet. */
  undistributedAdult: number;
  /** All children of the booking, whichever room they are in. */
  childRoom: ChildPlacement[];
  onChange: (adult: number) => void;
  onChildChange: (childRoom: ChildPlacement[]) => void;
};

/** Who sleeps in one of several rooms. */
export function CheckPeopleSelector({
  seq,
  roomType,
  isAllowChild,
  item: { adult, assign, left },
  capacity,
  undistributedAdult,
  childRoom,
  onChange,
  onChildChange,
}: CheckPeopleSelectorProps) {
  const { t } = useLocale();
  const range = getAdultRange({ capacity, adults: adult, position: seq, placements: childRoom, undistributedAdult });
  const statuses = getChildRoomStatus(childRoom, seq, capacity, left, adult);

  function moveChild(index: number) {
    const assignTo = statuses[index] === CHILD_ROOM_STATUS.SELECTED ? -1 : seq;
    onChildChange(childRoom.map((child, place) => (place === index ? { ...child, assignTo } : child)));
  }

  return (
    <>
      <Title testID={`room-${seq}-people`}>
        {`${t(`check.subtitle.${getRoomUnit(roomType)}`)} : ${assign} ${t('check.subtitle.person', { smart_count: assign })} `}
        {assign >= capacity && `(${t('check.wording.reached_room_max')})`}
      </Title>
      <NumberPicker
        testID={`room-${seq}-adult`}
        labelTitle={t('check.subtitle.adult')}
        labelSubtitle={`${t('check.subtitle.age')} ${ADULT_AGE}+`}
        value={adult}
        minValue={range.min}
        maxValue={range.max}
        allowTyping
        onChange={(count) => {
          // The stepper also reports what it was given.
          if (count !== adult) onChange(count);
        }}
      />
      {isAllowChild && childRoom.length > 0 && (
        <>
          <AgesTitle>{t('check.wording.age_of_children')}</AgesTitle>
          <Badges>
            {childRoom.map(({ age }, index) => {
              const status = statuses[index]!;
              return (
                <Badge
                  key={index}
                  testID={`room-${seq}-child-${index}`}
                  role="checkbox"
                  aria-checked={status === CHILD_ROOM_STATUS.SELECTED}
                  disabled={status === CHILD_ROOM_STATUS.DISABLED}
                  onPress={() => moveChild(index)}
                  $status={status}
                >
                  <BadgeText $status={status}>{t('check.wording.age', { age })}</BadgeText>
                </Badge>
              );
            })}
          </Badges>
        </>
      )}
    </>
  );
}
