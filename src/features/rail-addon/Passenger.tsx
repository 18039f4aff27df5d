/*
 * Renders the fields of one ticket holder, which can be typed in, take the purchaser's name or be
 * filled from a saved traveller. The values live in the surrounding form and are changed through
 * usePassengerEntry; the parent holds which passenger inherits and which traveller was chosen, and
 * learns of changes through the callbacks. The last two ways exclude each other: choosing a
 * traveller locks the checkbox, and inheriting locks the traveller selector. The nationality
 * decides which name and id fields appear.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { useLocale } from '@/core/locale';
import type { CustomerInfoRecord } from '@/data/http';
import { TICKET_TYPE, toNumberId, toStringId } from '@/data/rules/rail';
import { SubTitle } from '@/features/checkout/blocks/checkPage.styles';
import { CustomerInfoSelector } from '@/features/checkout-sections/blocks/CustomerInfoSelector';
import { getCountryOptions } from '@/features/rail/blocks/countryTables';
import { TWOnlyMessage } from '@/features/rail/blocks/Passenger.styles';
import { NAME_FIELDS } from '@/features/rail/blocks/passengerTexts';
import { getKindFields } from '@/features/rail/blocks/passengerValues';
import { THSRCustomerInfoButton } from '@/features/rail/blocks/THSRCustomerInfoButton';
import { useOfferedTravellers } from '@/features/rail/blocks/useOfferedTravellers';
import { useTHSRTicketTitleTrans } from '@/features/rail/blocks/useTHSRTicketTitleTrans';
import { Checkbox } from '@/ui/form/Checkbox';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { PASSPORT_HINT_POPOVER_ID } from '@/ui/popover';
import { type CheckFormValues, PASSENGER_FIELD_KEY_BASE } from './checkFormSchema';
import { useFlashMessage } from './FlashMessageContext';
import { RHFControlledTextCombo } from './RHFControlledTextCombo';
import { useTHSRUpsellingCheckContext } from './THSRUpsellingCheckContext';
import { usePassengerEntry } from './usePassengerEntry';

type PassengerProps = {
  /**
   * Starts at 0 and is part of the form path; the title adds one, so index 0 is shown as passenger
   * 1.
   */
  index: number;
  ticketType: string;
  /** No other passenger has the purchaser's name. */
  canInherit: boolean;
  /**
   * While on, the name fields are locked, but the id and nationality aren't locked by it, since
   * only the name is the purchaser's.
   */
  isInheriting: boolean;
  /**
   * Called by the checkbox, and with false after a new traveller was saved from this passenger.
   */
  onInheritChange: (isOn: boolean) => void;
  /** The saved traveller behind this passenger; none until the first choice, an empty text once it was taken back. */
  selectedCustomerInfoId?: string;
  /** Those behind the other passengers. */
  usedCustomerInfoIds: number[];
  onCustomerInfoChange: (id: string) => void;
};

/** One holder of a ticket, whom members can fill in from the travellers that they keep. */
export function Passenger({
  index,
  ticketType,
  canInherit,
  isInheriting,
  onInheritChange,
  selectedCustomerInfoId,
  usedCustomerInfoIds,
  onCustomerInfoChange,
}: PassengerProps) {
  const { t } = useLocale();
  const { tTicketTitle } = useTHSRTicketTitleTrans();
  const { countries } = useTHSRUpsellingCheckContext();
  const { flashMessageRef } = useFlashMessage();
  // The selector lists `offered`, while lookups by id use `travellers`.
  const { travellers, offered, emptyPlaceholder, isTaiwanOnly, refetch } = useOfferedTravellers(ticketType);
  // `as const` keeps the literal pattern of the path, which the typed form paths below are built
  // from.
  const path = `${PASSENGER_FIELD_KEY_BASE}.${index}` as const;
  // Watched rather than read once, because a change of nationality has to render the fields anew.
  const countryIsoCode = useWatch<CheckFormValues, `${typeof path}.countryIsoCode`>({ name: `${path}.countryIsoCode` });
  const entry = usePassengerEntry(index);

  const isChild = ticketType === TICKET_TYPE.CHILD;
  // The parent keeps the id as text, but records are compared by number. The nationality picker
  // also checks that a record has an id, since otherwise a missing choice could match a traveller
  // without one.
  const customerInfoId = toNumberId(selectedCustomerInfoId);

  // Called without a traveller when the choice is taken back; the passenger's fields are then
  // cleared instead of filled.
  function chooseTraveller(traveller?: CustomerInfoRecord) {
    if (traveller) entry.fill(traveller);
    else entry.clear();
    // Runs in both cases, so that the parent also hears of a choice that was taken back and can
    // release the traveller for other passengers.
    onCustomerInfoChange(toStringId(traveller?.id));
  }

  // Children get no checkbox, so they can't take the purchaser's name. For others it is locked
  // when someone else has that name or a traveller is chosen.
  return (
    <>
      <SubTitle $hasMarginBottom={false}>{tTicketTitle(index + 1, ticketType)}</SubTitle>
      {!isChild && (
        <Checkbox
          testID={`passenger-${index}-same-purchaser`}
          title={t('check_guest.info_same_purchaser')}
          defaultValue={isInheriting}
          disabled={!canInherit || !!selectedCustomerInfoId}
          paddingVertical="0"
          paddingHorizon="0"
          onChange={(isOn) => {
            // Both calls are needed: this one acts on the form's names, the next on the parent's
            // flag that locks them.
            entry.inheritName(isOn);
            onInheritChange(isOn);
          }}
        />
      )}
      <CustomerInfoSelector
        testID={`passenger-${index}-traveller`}
        labelTitle={t('check_block_guest_info_choose_traveler')}
        customerInfoList={offered}
        usedInfoIds={new Set(usedCustomerInfoIds)}
        value={customerInfoId}
        showDefaultOption
        emptyOptionsPlaceholder={emptyPlaceholder}
        disabled={isInheriting}
        isUpselling
        onChange={chooseTraveller}
      />
      <View>
        <SelectorPicker
          {...getCountryOptions(countries)}
          testID={`${path}.countryIsoCode`}
          fieldName={`${path}.countryIsoCode`}
          labelTitle={t('check_guest.info_nation')}
          placeholder={t('check.droplist_wording.please_select')}
          value={countryIsoCode}
          disabled={isTaiwanOnly}
          onChange={(code) =>
            entry.changeNationality(
              code,
              travellers.find(({ id }) => id !== undefined && id === customerInfoId),
            )
          }
        />
        {!!isTaiwanOnly && <TWOnlyMessage>{t('check.form_wording.nationality_restriction')}</TWOnlyMessage>}
      </View>
      {getKindFields(countryIsoCode).map((field, place) => {
        const { label, placeholder, hasHint } = NAME_FIELDS[field];
        // The id comes first; the names after it may be the purchaser's.
        const isId = place === 0;
        // With three fields, inheriting leaves the one at place 0 open and locks places 1 and 2.
        // Leaving the id field also checks the passengers for duplicates; the names don't trigger
        // that check. The field name serves as key, so an input isn't reused for a different field
        // when the nationality changes.
        return (
          <RHFControlledTextCombo
            key={field}
            name={`${path}.${field}`}
            label={t(label)}
            placeholder={t(placeholder)}
            popoverId={hasHint ? PASSPORT_HINT_POPOVER_ID : undefined}
            disabled={isInheriting && !isId}
            onBlur={isId ? entry.checkPassengersDuplicate : undefined}
          />
        );
      })}
      <THSRCustomerInfoButton
        customerInfoId={customerInfoId}
        customerInfoList={travellers}
        flashMessageRef={flashMessageRef}
        passengerIndex={index}
        validateField={entry.validate}
        onPress={entry.getTraveller}
        onSelectedCustomerChanged={(_, id) => onCustomerInfoChange(id)}
        onAddCustomerInfoSuccess={entry.fill}
        onUpdateSuccess={(kind) => {
          // A passenger saved as a new traveller stops inheriting, whereas updating a traveller
          // leaves the flag alone. The list is fetched again either way, so that the selector
          // shows the saved data.
          if (kind === 'add') onInheritChange(false);
          refetch();
        }}
      />
    </>
  );
}
