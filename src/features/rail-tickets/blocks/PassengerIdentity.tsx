/*
 * Renders the top part of a passenger's form: the ticket title, a checkbox to take over the
 * purchaser, a choice of saved traveller and the nationality. It keeps no state of its own; values
 * come in as props and changes go out through the three callbacks. The checkbox and the traveller
 * choice exclude one another, as each is disabled while the other is in use. Ticket types limited
 * to Taiwan narrow the travellers offered and lock the nationality.
 */
import { View } from 'react-native';

import { useLocale } from '@/core/locale';
import { COUNTRY_TW } from '@/core/utils';
import type { CountryRecord, CustomerInfoRecord } from '@/data/http';
import { TAIWAN_ONLY_TICKET_TYPES, TICKET_TYPE_WITH_FREE_CHILD } from '@/data/rules/rail';
import { useAppSelector } from '@/data/store';
import { CustomerInfoSelector } from '@/features/travellers/blocks/CustomerInfoSelector';
import { useMemberCustomerInfoList } from '@/features/travellers/blocks/useMemberCustomerInfo';
import { Checkbox } from '@/ui/form/Checkbox';
import { SubTitle } from '@/ui/form/checkPage.styles';
import { SelectorPicker } from '@/ui/form/SelectorPicker';
import { getCountryOptions } from '../countryTables';
import { useTHSRTicketTitleTrans } from '../useTHSRTicketTitleTrans';
import { TWOnlyMessage } from './passenger.styles';

type PassengerIdentityProps = {
  /** The passenger's place in the form, from 0. */
  index: number;
  ticketType: string;
  countries: CountryRecord[];
  /**
   * Shown as it is, even when the ticket type locks the picker, so the parent has to supply the
   * right code for such tickets.
   */
  countryIsoCode: string;
  /** The path of the nationality in the form. */
  countryFieldName: string;
  countryTestID: string;
  /** No other passenger has the purchaser's name. */
  canInherit: boolean;
  isInheriting: boolean;
  /** The saved traveller behind this passenger. */
  customerInfoId?: number;
  /** Those behind the other passengers. */
  usedCustomerInfoIds: number[];
  /** The tickets are added to an order. */
  isUpselling?: boolean;
  onInheritChange: (isOn: boolean) => void;
  onTravellerChange: (traveller?: CustomerInfoRecord) => void;
  /** Also gets the traveller behind the passenger, who may have names that fit. */
  onNationalityChange: (countryIsoCode: string, traveller?: CustomerInfoRecord) => void;
};

/**
 * These tickets get no checkbox for taking over the purchaser. The wider string type lets includes
 * accept any ticket type.
 */
const CHILDREN: readonly string[] = [TICKET_TYPE_WITH_FREE_CHILD.CHILD, TICKET_TYPE_WITH_FREE_CHILD.FREE_CHILD];

/**
 * A traveller with no country code, or an empty one, counts as Taiwanese and so stays on offer for
 * the limited tickets.
 */
const isFromTaiwan = ({ countryCode }: CustomerInfoRecord) => !countryCode || countryCode === COUNTRY_TW;

/** Which ticket a rail passenger has, who that may be, and where from. */
export function PassengerIdentity({
  index,
  ticketType,
  countries,
  countryIsoCode,
  countryFieldName,
  countryTestID,
  canInherit,
  isInheriting,
  customerInfoId,
  usedCustomerInfoIds,
  isUpselling,
  onInheritChange,
  onTravellerChange,
  onNationalityChange,
}: PassengerIdentityProps) {
  const { t } = useLocale();
  const { tTicketTitle } = useTHSRTicketTitleTrans();
  // Guests who are not logged in get no traveller choice, though the checkbox and the nationality
  // remain.
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  // The empty default keeps the filter and the lookup below working while there is no answer yet.
  const { data: travellers = [] } = useMemberCustomerInfoList();
  // Drives four things together: the travellers offered, the placeholder, the locked nationality
  // and the message under it.
  const isTaiwanOnly = TAIWAN_ONLY_TICKET_TYPES.includes(ticketType);

  // Tells an empty account from an empty selection. With two saved travellers, both from abroad,
  // and a limited ticket, the filtered list is empty but travellers.length is 2, so the
  // Taiwan-only wording is used rather than the one for no data.
  function getEmptyPlaceholder() {
    if (travellers.length === 0) return t('check_block_guest_info_no_traveler_data');
    return t(
      isTaiwanOnly ? 'check_guest_info_tw_only_placeholder' : 'check_block_guest_info_choose_traveler_placeholder',
    );
  }

  // Titles count from 1, so index 0 is passed on as 1. On a change of nationality the traveller is
  // sought in the full list, not the filtered one. The check for an undefined id matters there:
  // without it, a passenger with no traveller chosen would match a record that has no id.
  return (
    <>
      <SubTitle $hasMarginBottom={false}>{tTicketTitle(index + 1, ticketType)}</SubTitle>
      {!CHILDREN.includes(ticketType) && (
        <Checkbox
          testID={`passenger-${index}-same-purchaser`}
          title={t('check_guest.info_same_purchaser')}
          defaultValue={isInheriting}
          disabled={!canInherit || customerInfoId !== undefined}
          paddingVertical="0"
          paddingHorizon="0"
          onChange={onInheritChange}
        />
      )}
      {!!isLoggedIn && (
        <CustomerInfoSelector
          testID={`passenger-${index}-traveller`}
          labelTitle={t('check_block_guest_info_choose_traveler')}
          customerInfoList={isTaiwanOnly ? travellers.filter(isFromTaiwan) : travellers}
          usedInfoIds={new Set(usedCustomerInfoIds)}
          value={customerInfoId}
          showDefaultOption
          emptyOptionsPlaceholder={getEmptyPlaceholder()}
          disabled={isInheriting}
          isUpselling={isUpselling}
          onChange={onTravellerChange}
        />
      )}
      <View>
        <SelectorPicker
          {...getCountryOptions(countries)}
          testID={countryTestID}
          fieldName={countryFieldName}
          labelTitle={t('check_guest.info_nation')}
          placeholder={t('check.droplist_wording.please_select')}
          value={countryIsoCode}
          disabled={isTaiwanOnly}
          onChange={(code) =>
            onNationalityChange(
              code,
              travellers.find(({ id }) => id !== undefined && id === customerInfoId),
            )
          }
        />
        {!!isTaiwanOnly && <TWOnlyMessage>{t('check.form_wording.nationality_restriction')}</TWOnlyMessage>}
      </View>
    </>
  );
}
