import { useLocale } from '@/core/locale';
import { COUNTRY_TW } from '@/core/utils';
import type { CustomerInfoRecord } from '@/data/http';
import { TAIWAN_ONLY_TICKET_TYPES } from '@/data/rules/rail';
import { useMemberCustomerInfoList } from '@/features/checkout-sections/blocks/useMemberCustomerInfo';

const isFromTaiwan = ({ countryCode }: CustomerInfoRecord) => !countryCode || countryCode === COUNTRY_TW;

/** The member's travellers, and those of them who may have a ticket of this type. */
export function useOfferedTravellers(ticketType: string) {
  const { t } = useLocale();
  const { data: travellers = [], refetch } = useMemberCustomerInfoList();
  const isTaiwanOnly = TAIWAN_ONLY_TICKET_TYPES.includes(ticketType);

  function getEmptyPlaceholder() {
    if (travellers.length === 0) return t('check_block_guest_info_no_traveler_data');
    return t(
      isTaiwanOnly ? 'check_guest_info_tw_only_placeholder' : 'check_block_guest_info_choose_traveler_placeholder',
    );
  }

  return {
    travellers,
    offered: isTaiwanOnly ? travellers.filter(isFromTaiwan) : travellers,
    emptyPlaceholder: getEmptyPlaceholder(),
    isTaiwanOnly,
    refetch,
  };
}
