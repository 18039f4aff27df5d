/*
 * Picks the footer of a rail plan card. The checks run in order: a room without rail guest terms
 * gets no footer, an unbookable plan gets the row that searches other dates, and any other plan is
 * compared with the selection in the rail store to show the booking view or the selecting view.
 * Guests who aren't logged in also get a member price tag below those two views.
 */
import { selectSearch, useAppSelector } from '@/data/store';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import type { THSRPlan } from '../blocks/RoomList.types';
import { FooterMemberTag } from './planCard.styles';
import { SelectedPlanPrice } from './SelectedPlanPrice';
import { Wrapper } from './THSRPlanCardFooter.styles';
import { UnavailableBookingRow } from './UnavailableBookingRow';
import { UnselectedPlanPrice } from './UnselectedPlanPrice';

/**
 * thsrExtraPeople is left out because it is read from the room below, and passed on once it is
 * known to exist.
 */
type THSRPlanCardFooterProps = Omit<THSRPlan, 'thsrExtraPeople'> & {
  isBookable: boolean;
  hasSelectedDate: boolean;
  isFromProperty: boolean;
  onPickerSearch: () => void;
};

/** A plan is selected first, with rooms and guests; only the selected one can be booked. */
export function THSRPlanCardFooter({
  isBookable,
  hasSelectedDate,
  isFromProperty,
  onPickerSearch,
  ...offer
}: THSRPlanCardFooterProps) {
  const { bnb, room, ratePlan, hasCleanFee } = offer;
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const { searchQuery } = useAppSelector(selectSearch(isFromProperty));
  const selected = useThsrCriteriaStore(({ criteria }) => criteria.selectedRatePlan);

  const thsrExtraPeople = room.extraPeople?.thsr;
  // Must stay below the hooks, which have to run in the same order on each render.
  if (!thsrExtraPeople) return null;
  if (!isBookable) {
    return (
      <Wrapper $isSelected={false}>
        <UnavailableBookingRow bnb={bnb} onPickerSearch={onPickerSearch} />
      </Wrapper>
    );
  }

  const plan = { ...offer, thsrExtraPeople };
  // Room and rate plan must both match. With nothing selected the card counts as unselected.
  const isSelected = selected?.roomId === room.id && selected.ratePlanId === ratePlan.id;
  return (
    <Wrapper $isSelected={isSelected}>
      {isSelected ? (
        <SelectedPlanPrice {...plan} searchQuery={searchQuery} />
      ) : (
        <UnselectedPlanPrice {...plan} hasSelectedDate={hasSelectedDate} onPickerSearch={onPickerSearch} />
      )}
      {!isLoggedIn && (
        <FooterMemberTag
          from="View"
          size="large"
          hasMemberDiscountPrice={ratePlan.meta.hasMemberDiscountPrice}
          memberDiscountPrice={ratePlan.meta.memberDiscountPrice}
          hasCleanFee={hasCleanFee}
        />
      )}
    </Wrapper>
  );
}
