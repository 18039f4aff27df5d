import { useLayoutEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';

import { useLocale } from '@/core/locale';
import type { THSRGuestRoom } from '@/core/utils';
import type { ExtraPeopleRules } from '@/data/http';
import { DEFAULT_MIN_ADULT, DEFAULT_MIN_PERSON, MIN_ROOM_QUANTITY } from '@/data/rules/groupAndCruise';
import { useThsrCriteriaStore } from '@/data/store/useThsrCriteriaStore';
import { ROUTE_NAME_MAP, useDeed, useRouteParams, useScreen } from '@/navigation';
import { FormErrorProvider, useFieldRef } from '@/ui/form/FormErrorContext';
import { NumberPicker } from '@/ui/form/NumberPicker';
import { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Button } from '@/ui/widgets/Button';
import { Divider, Title } from './QuantityPicker.styles';
import {
  Capacity,
  CapacityText,
  CapacityWrapper,
  ErrorMessage,
  ErrorMessageText,
  FixedBottom,
  FooterContainer,
  RoomTitle,
  Screen,
  StyledScrollView,
} from './THSRQuantityPicker.styles';

type THSRExtraPeople = NonNullable<ExtraPeopleRules['thsr']>;

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    THSRQuantityPicker: {
      room: { id: number; name: string };
      ratePlan: { id: number };
      thsrExtraPeople: THSRExtraPeople;
      /** The most rooms that can be chosen. */
      inventory: number;
      /** What the picker starts from, one entry a room. */
      thsrGuests: THSRGuestRoom[];
    };
  }
}

export const checkIfLessThanMinNoPerson = (adultWithBed: number, childWithBed: number, minNoPerson: number): boolean =>
  adultWithBed + childWithBed < minNoPerson;

/** Rooms and guests of one rate plan that is sold with rail tickets. */
export function THSRQuantityPicker() {
  const screen = useScreen();
  const { room, ratePlan, thsrExtraPeople, inventory, thsrGuests } = useRouteParams(
    ROUTE_NAME_MAP.THSR_QUANTITY_PICKER,
  );
  const { t } = useLocale();
  const { tempCriteria, setCriteria, setTempCriteria, setTempRoomQuantity } = useThsrCriteriaStore();
  const [stagedGuests, setStagedGuests] = useState<THSRGuestRoom[]>();
  const [isSubmitted, setIsSubmitted] = useState(false);
  const scrollView = useRef<ScrollViewInstance>(null);
  const { registerFieldRef, scrollToFirstError } = useFormErrorScroll();
  const { standardNoPerson, minNoPerson, occupancySettings } = thsrExtraPeople;

  const stage = () => setTempCriteria({ roomQuantity: thsrGuests.length, thsrGuests });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit starts from what its opener gives.
  useLayoutEffect(() => {
    stage();
    setStagedGuests(thsrGuests);
  }, [thsrGuests]);

  const [handleConfirm] = useDeed(() => {
    setIsSubmitted(true);
    const { roomQuantity, thsrGuests: guests } = tempCriteria;
    const lacksGuests = guests.map((guest) =>
      checkIfLessThanMinNoPerson(guest.adultWithBed, guest.childWithBed, minNoPerson),
    );
    if (lacksGuests.includes(true)) {
      // Such a room says what is missing, but may be out of sight.
      scrollToFirstError({ rooms: lacksGuests }, scrollView);
      return;
    }
    setCriteria({ roomQuantity, thsrGuests: guests, selectedRatePlan: { roomId: room.id, ratePlanId: ratePlan.id } });
    screen.close();
  });

  function handleCancel() {
    stage();
    screen.close();
  }

  // The counters report what they first show, so they must not see the guests of an earlier visit.
  if (stagedGuests !== thsrGuests) return null;
  return (
    <Screen>
      <StyledScrollView ref={scrollView}>
        <Title>{room.name}</Title>
        <CapacityWrapper>
          <Capacity>
            <Icon type="solid" name="user" size={16} color={colors.neutral[7]} />
            <CapacityText>{t('view_block_inblock_standard_guests', { count: standardNoPerson })}</CapacityText>
          </Capacity>
          {!!occupancySettings.maxExtraPerson && (
            <Capacity>
              <Icon type="solid" name="user-plus" size={16} color={colors.neutral[7]} />
              <CapacityText>
                {t('view_block_inblock_max_extra_guests', { count: occupancySettings.maxExtraPerson })}
              </CapacityText>
            </Capacity>
          )}
        </CapacityWrapper>
        <NumberPicker
          testID="number-picker-room"
          labelTitle={t('search.wording.room')}
          labelSubtitle={t('view_block_inblock_upper_limit', { count: inventory })}
          value={tempCriteria.roomQuantity}
          minValue={MIN_ROOM_QUANTITY}
          maxValue={inventory}
          onChange={setTempRoomQuantity}
          allowTyping
        />
        <Divider />
        <FormErrorProvider registerFieldRef={registerFieldRef}>
          {tempCriteria.thsrGuests.map((guests, index) => (
            <RoomItem
              key={index}
              index={index}
              guestData={guests}
              thsrExtraPeople={thsrExtraPeople}
              submitted={isSubmitted}
            />
          ))}
        </FormErrorProvider>
      </StyledScrollView>
      <FixedBottom>
        <FooterContainer>
          <Button type="outline" testID="thsr-quantity-cancel-btn" onPress={handleCancel}>
            {t('common_cancel')}
          </Button>
          <Button testID="thsr-quantity-confirm-btn" onPress={handleConfirm}>
            {t('common_confirm')}
          </Button>
        </FooterContainer>
      </FixedBottom>
    </Screen>
  );
}

type RoomItemProps = {
  index: number;
  guestData: THSRGuestRoom;
  thsrExtraPeople: THSRExtraPeople;
  /** The guest has tried to confirm: from then on missing guests are named. */
  submitted: boolean;
};

function RoomItem({ index, guestData, thsrExtraPeople, submitted }: RoomItemProps) {
  const { t } = useLocale();
  const setTempRoomGuests = useThsrCriteriaStore((state) => state.setTempRoomGuests);
  const { standardNoPerson, minNoPerson, occupancySettings } = thsrExtraPeople;
  const { maxExtraPerson = 0, extraAdultAvailable, extraChildAvailable, maxChildNotOccupyBed = 0 } = occupancySettings;
  const { adultWithBed, childWithBed, additionalAdult, additionalChild } = guestData;
  const isFull = adultWithBed + childWithBed === standardNoPerson;

  const counterOf = (field: keyof THSRGuestRoom) => ({
    value: guestData[field],
    minValue: DEFAULT_MIN_PERSON,
    onChange: (count: number) => setTempRoomGuests(index, { [field]: count }, standardNoPerson),
    allowTyping: true,
  });

  return (
    <>
      <RoomTitle ref={useFieldRef(`rooms.${index}`)}>{t('view.block_THSR_room.count', { count: index + 1 })}</RoomTitle>
      {submitted && checkIfLessThanMinNoPerson(adultWithBed, childWithBed, minNoPerson) && (
        <ErrorMessage>
          <Icon name="exclamation-circle" size={16} color={colors.danger[5]} />
          <ErrorMessageText>{t('pre-check_error_minNoPerson_limit', { count: minNoPerson })}</ErrorMessageText>
        </ErrorMessage>
      )}
      <NumberPicker
        {...counterOf('adultWithBed')}
        testID="number-picker-adult-with-bed"
        labelTitle={t('view.block.inblock_THSR_Adults_with_Beds')}
        labelSubtitle={t('Bed.type.des_adult')}
        minValue={DEFAULT_MIN_ADULT}
        maxValue={standardNoPerson - childWithBed}
      />
      <NumberPicker
        {...counterOf('childWithBed')}
        testID="number-picker-child-with-bed"
        labelTitle={t('view.block.inblock_THSR_Children_with_Beds')}
        labelSubtitle={t('ticket.type.des_child.fare')}
        maxValue={standardNoPerson - adultWithBed}
      />
      {isFull && !!extraAdultAvailable && (
        <NumberPicker
          {...counterOf('additionalAdult')}
          testID="number-picker-additional-adult"
          labelTitle={t('view.block.inblock_THSR_Additional_Adults')}
          labelSubtitle={t('Bed.type.des_adult')}
          maxValue={maxExtraPerson - additionalChild}
        />
      )}
      {isFull && !!extraChildAvailable && (
        <NumberPicker
          {...counterOf('additionalChild')}
          testID="number-picker-additional-child"
          labelTitle={t('view.block.inblock_THSR_Additional_Children')}
          labelSubtitle={t('ticket.type.des_child.fare')}
          maxValue={maxExtraPerson - additionalAdult}
        />
      )}
      {isFull && maxChildNotOccupyBed > 0 && (
        <NumberPicker
          {...counterOf('childNotOccupyBed')}
          testID="number-picker-child-not-occupy-bed"
          labelTitle={t('view.block.inblock_THSR_Children_not_occupy_a_bed')}
          labelSubtitle={t('Bed.type.des_toddler')}
          maxValue={maxChildNotOccupyBed}
        />
      )}
    </>
  );
}
