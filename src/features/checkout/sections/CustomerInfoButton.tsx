import type { RefObject } from 'react';

import { type MessageKey, useLocale } from '@/core/locale';
import { type CustomerInfoRecord, getErrorCode } from '@/data/http';
import { API_ERROR_CODES } from '@/data/rules/apiErrorCodes';
import { getUpdatedTraveller } from '@/features/travellers/blocks/customerInfo';
import {
  usePostMemberCustomerInfo,
  usePutMemberCustomerInfo,
} from '@/features/travellers/blocks/useMemberCustomerInfo';
import { useDeed } from '@/navigation';
import { keyboard } from '@/platform/keyboard';
import { useFormErrorContext } from '@/ui/form/FormErrorContext';
import { Button } from '@/ui/widgets/Button';
import type { FlashMessageHandle } from '@/ui/widgets/FlashMessageLayer';
import { useCheckForm } from '../form/CheckFormContext';
import { type CheckFieldName, getValueByStringPath } from '../form/createCheckForm';
import { ButtonWrap } from './CustomerInfoButton.styles';

export type CustomerInfoButtonProps = {
  /** The guest's place in the list, from 0. */
  consumerIndex: number;
  /** The list of the form that holds the guest. */
  dataPath?: 'consumers' | 'guests';
  /** The traveller applied to the guest. */
  customerInfoId?: number;
  customerInfoList: CustomerInfoRecord[];
  updateConsumerInfoId: (index: number, id: number) => void;
  refetchCustomerInfoList?: () => unknown;
  flashMessageRef: RefObject<FlashMessageHandle | null>;
};

const FIELDS = ['firstName', 'lastName', 'countryCode', 'gender', 'birthDate'] as const;

/** Keeps a guest as a saved traveller, or brings the traveller behind the guest up to date. */
export function CustomerInfoButton({
  consumerIndex,
  dataPath = 'consumers',
  customerInfoId,
  customerInfoList,
  updateConsumerInfoId,
  refetchCustomerInfoList,
  flashMessageRef,
}: CustomerInfoButtonProps) {
  const { t } = useLocale();
  const form = useCheckForm();
  const { showErrors } = useFormErrorContext();
  const creation = usePostMemberCustomerInfo();
  const update = usePutMemberCustomerInfo();
  const isKept = customerInfoId !== undefined;
  const path = `${dataPath}.${consumerIndex}` as const;

  const notify = (message: MessageKey) => flashMessageRef.current?.showMessage({ message: t(message) });

  function onError(error: unknown) {
    if (getErrorCode(error) === API_ERROR_CODES.MAXIMUM_RECORD_LIMIT) {
      notify('customer_platform_flash_notice_reach_limit');
    }
  }

  async function send(guest: CustomerInfoRecord) {
    if (isKept) {
      const stored = customerInfoList.find(({ id }) => id === customerInfoId);
      await update.mutateAsync({ id: customerInfoId, payload: getUpdatedTraveller(guest, stored) });
    } else {
      const { data } = await creation.mutateAsync({ payload: guest });
      updateConsumerInfoId(consumerIndex, data.id);
    }
    refetchCustomerInfoList?.();
    notify(
      isKept
        ? 'customer_platform_flash_notice_successfully_update'
        : 'customer_platform_flash_notice_successfully_save',
    );
  }

  const [save, isSaving] = useDeed(async () => {
    const wrong = Object.keys(form.validateForm()).filter((name) => name.startsWith(`${path}.`));
    for (const name of [...FIELDS.map((field) => `${path}.${field}`), ...wrong]) {
      form.setFieldTouched(name as CheckFieldName, true, false);
    }
    if (wrong.length > 0) {
      showErrors?.(Object.fromEntries(wrong.map((name) => [name, true])));
      return;
    }
    // It would hide the notices. Not earlier: as it closes, a page near its end scrolls back, and never gets to the error.
    keyboard.dismiss();
    await send(getValueByStringPath(form.getValues(), path) as CustomerInfoRecord).catch(onError);
  });

  return (
    <ButtonWrap>
      <Button
        testID={`save-traveller-${consumerIndex}`}
        type="outline"
        size="large"
        icon={{ type: 'line', name: isKept ? 'cloud-upload' : 'plus' }}
        isLoading={isSaving}
        onPress={save}
      >
        {t(isKept ? 'check_block_guest_info_update_traveler' : 'check_block_guest_info_add_traveler')}
      </Button>
    </ButtonWrap>
  );
}
