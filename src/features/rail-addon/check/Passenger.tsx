/*
 * Draws one passenger of the contact form: the identity controls, the text boxes that the
 * nationality calls for, and the button for saved travellers. The texts live in the form under the
 * passenger's index and are changed through usePassengerEntry. Who inherits the purchaser's name
 * and which traveller is chosen belong to the parent, and changes go back to it through callbacks.
 * An action such as taking over the name thus has two halves, one for the form and one for the
 * parent, which must stay in step.
 */
import { useWatch } from 'react-hook-form';

import { useLocale } from '@/core/locale';
import type { CustomerInfoRecord } from '@/data/http';
import { toNumberId, toStringId } from '@/data/rules/rail';
import { PassengerIdentity } from '@/features/rail-tickets/blocks/PassengerIdentity';
import { NAME_FIELDS } from '@/features/rail-tickets/blocks/passengerTexts';
import { getKindFields } from '@/features/rail-tickets/blocks/passengerValues';
import { THSRCustomerInfoButton } from '@/features/rail-tickets/blocks/THSRCustomerInfoButton';
import { useMemberCustomerInfoList } from '@/features/travellers/blocks/useMemberCustomerInfo';
import { PASSPORT_HINT_POPOVER_ID } from '@/ui/popover';
import { type CheckFormValues, PASSENGER_FIELD_KEY_BASE } from './checkFormSchema';
import { useFlashMessage } from './FlashMessageContext';
import { RHFControlledTextCombo } from './RHFControlledTextCombo';
import { useTHSRUpsellingCheckContext } from './THSRUpsellingCheckContext';
import { usePassengerEntry } from './usePassengerEntry';

/**
 * `index` is the place in the form's passenger array, and the field paths below are built from it.
 */
type PassengerProps = {
  index: number;
  ticketType: string;
  /** No other passenger has the purchaser's name. */
  canInherit: boolean;
  isInheriting: boolean;
  onInheritChange: (isOn: boolean) => void;
  /** The saved traveller behind this passenger; none until the first choice, an empty text once it was taken back. */
  selectedCustomerInfoId?: string;
  /** Those behind the other passengers. */
  usedCustomerInfoIds: number[];
  onCustomerInfoChange: (id: string) => void;
};

/**
 * One holder of a ticket, whom members can fill in from the travellers that they keep. `Passenger` of the checkout asks
 * the same on another form: mend both.
 */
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
  const { countries } = useTHSRUpsellingCheckContext();
  const { flashMessageRef } = useFlashMessage();
  // An empty list stands in until the travellers have loaded.
  const { data: travellers = [], refetch } = useMemberCustomerInfoList();
  const path = `${PASSENGER_FIELD_KEY_BASE}.${index}` as const;
  // Watched rather than read once, because the set of text boxes below depends on it.
  const countryIsoCode = useWatch<CheckFormValues, `${typeof path}.countryIsoCode`>({ name: `${path}.countryIsoCode` });
  const entry = usePassengerEntry(index);

  // The parent keeps the id as text; it is converted once for the two blocks below.
  const customerInfoId = toNumberId(selectedCustomerInfoId);

  // No traveller means that the choice is taken back. The parent is told in either case, as it
  // works out from its record which travellers the other passengers have used.
  function chooseTraveller(traveller?: CustomerInfoRecord) {
    if (traveller) entry.fill(traveller);
    else entry.clear();
    onCustomerInfoChange(toStringId(traveller?.id));
  }

  function changeNationality(code: string, traveller?: CustomerInfoRecord) {
    // The names start anew. As the purchaser's they would be locked.
    if (isInheriting && code !== countryIsoCode) onInheritChange(false);
    // Runs for an unchanged code too and passes the traveller along; only the end of inheriting
    // depends on a real change.
    entry.changeNationality(code, traveller);
  }

  return (
    <>
      <PassengerIdentity
        index={index}
        ticketType={ticketType}
        countries={countries}
        countryIsoCode={countryIsoCode}
        countryFieldName={`${path}.countryIsoCode`}
        countryTestID={`${path}.countryIsoCode`}
        canInherit={canInherit}
        isInheriting={isInheriting}
        customerInfoId={customerInfoId}
        usedCustomerInfoIds={usedCustomerInfoIds}
        isUpselling
        onInheritChange={(isOn) => {
          // Both calls are needed: the entry handles the name in the form, while the parent's flag
          // locks the boxes and keeps the other passengers from inheriting.
          entry.inheritName(isOn);
          onInheritChange(isOn);
        }}
        onTravellerChange={chooseTraveller}
        onNationalityChange={changeNationality}
      />
      {getKindFields(countryIsoCode).map((field, place) => {
        const { label, placeholder, hasHint } = NAME_FIELDS[field];
        // The id comes first; the names after it may be the purchaser's.
        const isId = place === 0;
        // While the name is inherited, the boxes from place 1 on are locked and the one at place 0
        // stays editable. That first box is also the only one that looks for duplicate passengers
        // when it is left.
        return (
          <RHFControlledTextCombo
            key={field}
            name={`${path}.${field}`}
            label={t(label)}
            placeholder={t(placeholder)}
            popoverId={hasHint ? PASSPORT_HINT_POPOVER_ID : undefined}
            disabled={isInheriting && !isId}
            autoCapitalize={field === 'personalId' ? 'characters' : 'none'}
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
          // An added traveller brings names of its own, which must not stay locked as the
          // purchaser's. The list is fetched again for any kind of update, so that it shows what
          // was just saved.
          if (kind === 'add') onInheritChange(false);
          refetch();
        }}
      />
    </>
  );
}
