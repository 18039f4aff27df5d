/*
 * Shows the booked room with its picture, its quantity and the number of guests, plus a foldable
 * part on who sleeps where. That part takes one of two forms: a stay sold with rail tickets lists
 * who has a bed, and another booking of several rooms lists the guests room by room. The two
 * sources differ as well, the first reading `thsr.room` and the second the `staffings` arrays.
 */
import { Fragment, type ReactNode, useState } from 'react';

import { useLocale } from '@/core/locale';
import { getBnbTypeFlags } from '@/core/utils';
import type { OrderThsr } from '@/data/http';
import { getRoomUnitWording } from '@/data/rules/roomDistribution';
import { ArrowRightIcon, ArrowUpIcon, CollapseButton, DetailTitle } from '@/features/pricing/blocks/orderPrice.styles';
import * as Order from '@/features/pricing/blocks/orderSection.styles';
import { DEFAULT_IMAGE } from '@/ui/categoryPictures/categoryPictures';
import { PlaceHolderFastImage } from '@/ui/widgets/PlaceHolderFastImage';
import type { ShownOrder } from '../blocks/memberOrder';
import { GuestDivider, GuestLine, RoomLines, RoomRow, roomPicture } from './reservation.styles';

/** The booked room, and who sleeps in it. */
export function MemberOrderRoomReservationInfo({ data }: { data: ShownOrder }) {
  const { t } = useLocale();
  const { room, bnb, thsr, adultCount, amount } = data;
  const { isTHSRBnb } = getBnbTypeFlags(bnb.bnbType);
  // For rail stays the children without a bed are counted separately and have to be added: a
  // `childCount` of 1 and one child without a bed make 2. This sum also decides below whether the
  // children's line is shown.
  const childCount = data.childCount + (isTHSRBnb ? (thsr?.room?.childNotOccupyBedCount ?? 0) : 0);
  const bedType = amount.ratePlan?.bedTypeName;
  // The adults are always named, the children only if there are some. Building a list first keeps
  // the comma away when the adults stand alone.
  const people = [
    t('member.people_number_adult', { n: adultCount }),
    ...(childCount > 0 ? [t('member.people_number_kid', { n: childCount })] : []),
  ];

  // The conditions of the two foldable parts exclude each other through `isTHSRBnb`. The
  // assignment needs more than one room, since with a single room the line above already tells who
  // sleeps in it.
  return (
    <Order.Container testID="order-room">
      <Order.Section>
        <Order.Title>{t('check.block.inblock_title.booking_info')}</Order.Title>
        <Order.TitleWrapperRow>
          <RoomRow>
            <RoomLines>
              <Order.SubTitle>{room.name}</Order.SubTitle>
              <Order.SubTitle>{`${room.count} ${getRoomUnitWording(room.groupType, room.count, t)}`}</Order.SubTitle>
              <Order.SubTitle>{people.join(t('check.block.inblock.comma'))}</Order.SubTitle>
              {!!bedType && (
                <Order.SubTitle>
                  {`${bedType}${room.hasMultiBedTypes ? ` (${t('multi_bed_type_title')})` : ''}`}
                </Order.SubTitle>
              )}
            </RoomLines>
            <PlaceHolderFastImage
              source={{ uri: room.images?.lg?.[0] }}
              defaultSource={DEFAULT_IMAGE.BNB}
              style={roomPicture}
            />
          </RoomRow>
        </Order.TitleWrapperRow>
        {room.count > 1 && !isTHSRBnb && (
          <Foldable testID="order-room-assignment" title={t('member.title_room')}>
            <RoomAssignment staffings={data.staffings} />
          </Foldable>
        )}
        {!!isTHSRBnb && !!thsr?.room && (adultCount > 0 || childCount > 0) && (
          <Foldable testID="order-guest-detail" title={t('Order.detail_guest_title')}>
            <OccupancyDetails room={thsr.room} adultCount={adultCount} childCount={childCount} />
          </Foldable>
        )}
      </Order.Section>
    </Order.Container>
  );
}

function Foldable({ testID, title, children }: { testID: string; title: string; children: ReactNode }) {
  // Each part starts folded and keeps its own state. While it is folded its children are not
  // mounted.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <CollapseButton testID={testID} aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        {isOpen ? <ArrowUpIcon /> : <ArrowRightIcon />}
        <DetailTitle>{title}</DetailTitle>
      </CollapseButton>
      {!!isOpen && children}
    </>
  );
}

function RoomAssignment({ staffings }: Pick<ShownOrder, 'staffings'>) {
  const { t } = useLocale();
  // The three arrays run in parallel, with one place per room. `adult` sets the number of lines,
  // so a room must have an entry there even if it holds no adults; without staffings nothing is
  // drawn.
  const { adult = [], child = [], childAges = [] } = staffings ?? {};
  return adult.map((adults, index) => {
    const children = child[index] ?? 0;
    // Ages are read only for a room with children, so leftover ages cannot appear beside a count
    // of 0.
    const ages = children > 0 ? (childAges[index] ?? []) : [];
    // Only adults without children get the short wording. Rooms with 2 and 0 name the adults
    // alone, while 2 and 1, 0 and 1, or 0 and 0 give both counts.
    const people =
      adults === 0 || children !== 0
        ? t('member.people_number_adult_child', { count: adults, count2: children })
        : t('member.people_number_adult', { n: adults });
    // With no ages this is an empty string, and the brackets around it are then left out below.
    const ageTexts = ages.map((age) => t('member.add_kid_age', { age })).join(t('check.block.inblock.comma'));
    return (
      <Fragment key={index}>
        {index > 0 && <GuestDivider />}
        <GuestLine>{`${t('check.subtitle.room')} ${index + 1}：${people}${ageTexts && ` (${ageTexts})`}`}</GuestLine>
      </Fragment>
    );
  });
}

/**
 * `childCount` is the sum made above, including children without a bed, whereas the counts within
 * `room` are split by kind of bed.
 */
type OccupancyDetailsProps = { room: NonNullable<OrderThsr['room']>; adultCount: number; childCount: number };

/** Who of a rail-and-stay booking has a bed. */
export function OccupancyDetails({ room, adultCount, childCount }: OccupancyDetailsProps) {
  const { t } = useLocale();
  // The totals decide which lines appear, and the divider needs both. Counts missing from `room`
  // are shown as 0.
  return (
    <>
      {adultCount > 0 && (
        <GuestLine>
          {t('Order.detail_guest_total_adult', {
            occupied: room.adultWithBedCount ?? 0,
            extra: room.additionalAdultCount ?? 0,
          })}
        </GuestLine>
      )}
      {adultCount > 0 && childCount > 0 && <GuestDivider />}
      {childCount > 0 && (
        <GuestLine>
          {t('Order.detail_guest_total_child', {
            occupied: room.childWithBedCount ?? 0,
            extra: room.additionalChildCount ?? 0,
            unoccupied: room.childNotOccupyBedCount ?? 0,
          })}
        </GuestLine>
      )}
    </>
  );
}
