import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useStore } from 'zustand';

import { useLocale } from '@/core/locale';
import { getPeopleDistribution } from '@/data/builders/searchQueries';
import {
  type ChildPlacement,
  getChildRoomFromChildOptions,
  getOrderRoomFromValue,
  getRoomPeopleText,
  getRoomUnitWording,
  isStaffingFixed,
} from '@/data/rules/roomDistribution';
import { isDorm } from '@/data/rules/roomTypes';
import * as Check from '@/ui/form/checkPage.styles';
import { useFieldRef } from '@/ui/form/FormErrorContext';
import type { CheckRouteParams } from '../blocks/checkRouteParams';
import { useCheckForm, useCheckValues } from '../form/CheckFormContext';
import type { CheckinInfoProps } from '../form/checkSteps';
import { CheckPeopleSelector } from './CheckPeopleSelector';
import { Notices, Rows } from './RoomPeopleSection.styles';
import { getRoomSelection, restorePlacements } from './roomPlaces';

type RoomPeopleSectionProps = Pick<
  CheckinInfoProps,
  'facts' | 'bnb' | 'room' | 'ratePlan' | 'remainingPeople' | 'childOptions' | 'capacity'
> & { params: CheckRouteParams };

/** How many stay, and who sleeps in which room. */
export function RoomPeopleSection(props: RoomPeopleSectionProps) {
  const { bnb, room, facts, params } = props;
  const { t } = useLocale();
  const { roomCount = 1 } = params;
  const { adult = 1, child = [] } = params.criteria;
  const ageLimit = bnb.houseRule?.ageProhibited ?? 0;
  const people = `${getRoomPeopleText({ adult, child }, t)} / ${roomCount} ${getRoomUnitWording(room.type, roomCount, t)}`;

  // Chinese colons bring their own space.
  const title = t('check.subtitle.num_of_staying_ppl', { smart_count: facts.peopleCount }).replace(/:$/, ': ');

  return (
    <Check.Section testID="check-room-people">
      <Rows>
        <Check.SectionTitleText>{`${title}${people}`}</Check.SectionTitleText>
        {(bnb.isAllowChild ?? true) && ageLimit > 0 && (
          <Check.SubTitleText>{t('check.form_wording.guest_age_limitation', { age: ageLimit })}</Check.SubTitleText>
        )}
        {facts.isHalcyra || (isStaffingFixed(adult, roomCount) && !isDorm(room.type)) ? (
          <FixedRooms {...props} />
        ) : (
          <RoomSelectors {...props} />
        )}
      </Rows>
    </Check.Section>
  );
}

/** Who sleeps where is not the guest's choice. */
function FixedRooms({ room, ratePlan }: RoomPeopleSectionProps) {
  const { t } = useLocale();
  const orderRoom = useCheckValues((values) => values.orderRoom);
  const distribution = getPeopleDistribution(room, ratePlan.id, orderRoom);
  if (distribution.length <= 1) return null;

  function getPeopleText(adults: number, children: { age: number; count: number }[]) {
    const ages = children.flatMap(({ age, count }) => Array<number>(count).fill(age));
    if (ages.length === 0) return t('member.people_number_adult', { n: adults });
    const ageTexts = ages.map((age) => t('check.wording.age', { age })).join(t('view.wording.comma_symbol'));
    const people =
      adults === 0
        ? getRoomPeopleText({ adult: 0, child: ages }, t)
        : t('member.people_number_adult_child', { count: adults, count2: ages.length });
    return `${people} (${ageTexts})`;
  }

  return (
    <View>
      {distribution.map(({ adult, child }, index) => (
        <Fragment key={index}>
          {index > 0 && <Check.RoomDistributionDivider />}
          <Check.RoomDistribution testID={`room-${index}-people`}>
            <Check.SubTitle $hasMarginBottom={false}>
              {t('check.subtitle.room_count', { count: index + 1 })}
            </Check.SubTitle>
            <Check.MentionText>{getPeopleText(adult, child)}</Check.MentionText>
          </Check.RoomDistribution>
        </Fragment>
      ))}
    </View>
  );
}

function RoomSelectors({ bnb, room, remainingPeople, childOptions, capacity = 0 }: RoomPeopleSectionProps) {
  const { t } = useLocale();
  const form = useCheckForm();
  const orderRoom = useCheckValues((values) => values.orderRoom);
  const [childRoom, setChildRoom] = useState(() =>
    restorePlacements(getChildRoomFromChildOptions(childOptions), orderRoom),
  );
  // Whoever moves guests between rooms has seen the error, so it waits for the next try to go on.
  const error = useStore(form.store, ({ errors, touched, isAllTouched }) =>
    isAllTouched && !touched.orderRoom ? errors.orderRoom : undefined,
  );

  function assign(rooms: { id: number; adult: number }[], placements: ChildPlacement[]) {
    setChildRoom(placements);
    form.setFieldValue('orderRoom', getOrderRoomFromValue(rooms, placements), false);
    form.setFieldTouched('orderRoom');
  }

  const registerRooms = useFieldRef('orderRoom');
  const hasNotices = !!error || remainingPeople.total > 0;
  const hasSelectors = orderRoom.length > 1 && !isDorm(room.type);
  if (!hasNotices && !hasSelectors) return null;

  return (
    <View>
      {!!hasNotices && (
        <Notices>
          {!!error && (
            <Check.PeopleSelectorErrorMessageWrap>
              <Check.ErrorIcon />
              <Check.ErrorText testID="check-rooms-error">{error}</Check.ErrorText>
            </Check.PeopleSelectorErrorMessageWrap>
          )}
          {remainingPeople.total > 0 && (
            <Check.PeopleMentionWrap testID="check-remaining-people">
              <Check.MentionText ref={registerRooms}>
                {`${t('check.subtitle.select_ppl_in_room')} ${getRoomPeopleText(remainingPeople, t)}`}
              </Check.MentionText>
            </Check.PeopleMentionWrap>
          )}
        </Notices>
      )}
      {!!hasSelectors &&
        orderRoom.map((entry, index) => (
          <Check.PeopleSelectorWrap key={entry.id} $index={index}>
            <CheckPeopleSelector
              seq={index}
              roomType={room.type}
              isAllowChild={bnb.isAllowChild ?? true}
              item={getRoomSelection(entry, index, capacity, childRoom)}
              capacity={capacity}
              undistributedAdult={remainingPeople.adult}
              childRoom={childRoom}
              onChange={(adult) =>
                assign(
                  orderRoom.map((other) => (other === entry ? { ...entry, adult } : other)),
                  childRoom,
                )
              }
              onChildChange={(placements) => assign(orderRoom, placements)}
            />
          </Check.PeopleSelectorWrap>
        ))}
    </View>
  );
}
