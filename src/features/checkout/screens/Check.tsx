import { useRouteParams } from '@/navigation';
import { InputPopoverModal, InputPopoverProvider, PASSPORT_HINT_POPOVER_ID, PassportHintPopover } from '@/ui/popover';
import { useCheckData } from '../blocks/useCheckData';
import { CheckForm } from '../form/CheckForm';

/** Books what a product page chose. */
export function Check() {
  const { bnb, activity, isActivity, ...data } = useCheckData(useRouteParams('Check'));

  return (
    <InputPopoverProvider>
      <CheckForm
        bnb={isActivity ? (activity ?? {}) : bnb}
        room={data.room}
        ratePlan={data.ratePlan}
        isFetching={data.isFetching}
        isFromProperty={data.isFromProperty}
      />
      <InputPopoverModal popoverId={PASSPORT_HINT_POPOVER_ID} width="auto">
        <PassportHintPopover />
      </InputPopoverModal>
    </InputPopoverProvider>
  );
}
