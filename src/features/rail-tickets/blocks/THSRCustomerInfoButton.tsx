import { type RefObject, useState } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import { MEMBER_ENTER_LOGIN_FROM, trackEnteredLoginFrom } from '@/core/tracking';
import { type CustomerInfoRecord, getErrorCode } from '@/data/http';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { useAppSelector } from '@/data/store';
import { getUpdatedTraveller } from '@/features/travellers/blocks/customerInfo';
import {
  usePostMemberCustomerInfo,
  usePutMemberCustomerInfo,
} from '@/features/travellers/blocks/useMemberCustomerInfo';
import { navigate, ROUTE_NAME_MAP, useDeed, useScreen, useWhenInFront } from '@/navigation';
import { keyboard } from '@/platform/keyboard';
import { Button } from '@/ui/widgets/Button';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';
import { isAlreadySaved, isUnchanged } from '../savedTraveller';
import { Wrapper } from './THSRCustomerInfoButton.styles';

export type THSRCustomerInfoButtonProps = {
  /** The saved traveller chosen for the passenger. */
  customerInfoId?: number;
  customerInfoList: CustomerInfoRecord[];
  flashMessageRef?: RefObject<FlashMessageHandle | null>;
  /** The passenger's place in the form, from 0. */
  passengerIndex: number;
  /** Shows what is wrong with the passenger; answers whether all is well. */
  validateField: () => Promise<boolean>;
  /** Gives the passenger as a traveller. */
  onPress: () => CustomerInfoRecord;
  onSelectedCustomerChanged: (index: number, id: string) => void;
  onUpdateSuccess: (kind: 'add' | 'update') => void;
  /** Gets the traveller that was saved on the way back from the login. */
  onAddCustomerInfoSuccess?: (payload: CustomerInfoRecord) => void;
};

/** Keeps a rail passenger as a saved traveller, or brings the traveller behind the passenger up to date. */
export function THSRCustomerInfoButton({
  customerInfoId,
  customerInfoList,
  flashMessageRef,
  passengerIndex,
  validateField,
  onPress,
  onSelectedCustomerChanged,
  onUpdateSuccess,
  onAddCustomerInfoSuccess,
}: THSRCustomerInfoButtonProps) {
  const { t } = useLocale();
  const isLoggedIn = useAppSelector(({ user }) => user.isLoggedIn);
  const screen = useScreen();
  const addition = usePostMemberCustomerInfo();
  const update = usePutMemberCustomerInfo();
  const isEditing = customerInfoId !== undefined;
  // Waits for the guest to come back as a member.
  const [pendingPayload, setPendingPayload] = useState<CustomerInfoRecord>();

  async function notify(message: MessageKey) {
    if (await screen.whenInFront()) flashMessageRef?.current?.showMessage({ message: t(message) });
  }

  function tellFailure(error: unknown) {
    const isFull = getErrorCode(error) === API_ERROR_CODES.MAXIMUM_RECORD_LIMIT;
    notify(isFull ? 'check_guest_info_limit_reached_error' : 'check_guest_info_operation_error');
  }

  function tellSaved(kind: 'add' | 'update') {
    onUpdateSuccess(kind);
    notify('customer_platform_flash_notice_successfully_save');
  }

  const add = (payload: CustomerInfoRecord, onAdded?: (payload: CustomerInfoRecord) => void) =>
    addition.mutateAsync({ payload }).then(({ data }) => {
      onSelectedCustomerChanged(passengerIndex, String(data.id));
      tellSaved('add');
      onAdded?.(payload);
    }, tellFailure);

  async function updateTraveller(id: number, passenger: CustomerInfoRecord) {
    const stored = customerInfoList.find((traveller) => traveller.id === id);
    // A passenger has the names and the number of one nationality only; the traveller keeps the others.
    const payload = getUpdatedTraveller(passenger, stored);
    if (isUnchanged(payload, stored)) return;
    await update.mutateAsync({ id, payload }).then(() => tellSaved('update'), tellFailure);
  }

  function addAfterLogin(payload: CustomerInfoRecord) {
    setPendingPayload(payload);
    trackEnteredLoginFrom(MEMBER_ENTER_LOGIN_FROM.CHECK_PAGE);
    navigate(ROUTE_NAME_MAP.APP_STACK, {
      screen: ROUTE_NAME_MAP.LOGIN_STACK,
      params: { screen: ROUTE_NAME_MAP.LOGIN, params: { authHeader: true, nextPage: 'check' } },
    });
  }

  async function savePassenger() {
    if (!(await validateField())) return;
    // It would hide the notices. Not earlier: the page may be on its way to what is missing.
    keyboard.dismiss();
    const payload = onPress();
    if (isAlreadySaved(payload, customerInfoList, customerInfoId)) notify('check_guest_info_already_existed');
    else if (isEditing) await updateTraveller(customerInfoId, payload);
    else if (isLoggedIn) await add(payload);
    else addAfterLogin(payload);
  }

  // One deed for both, so that a press adds no second traveller while the first is on its way.
  const [save, isSaving] = useDeed((pending?: CustomerInfoRecord) =>
    pending ? add(pending, onAddCustomerInfoSuccess) : savePassenger(),
  );
  useWhenInFront(!!isLoggedIn && pendingPayload, (payload) => {
    setPendingPayload(undefined);
    save(payload);
  });

  return (
    <Wrapper>
      <Button
        testID={`save-passenger-${passengerIndex}`}
        type="outline"
        level="primary"
        size="large"
        icon={{ type: 'line', name: isEditing ? 'cloud-upload' : 'plus' }}
        isLoading={isSaving}
        onPress={() => save()}
      >
        {t(isEditing ? 'check_block_guest_info_update_traveler' : 'check_block_guest_info_add_traveler')}
      </Button>
    </Wrapper>
  );
}
