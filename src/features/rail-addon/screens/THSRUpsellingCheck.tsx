/*
 * Reads the route's parameters, lets useTHSRUpsellingCheckData turn them into form data and
 * spreads the result into the form. The form and the passport hint modal sit under one popover
 * provider.
 */
import { ROUTE_NAME_MAP, useRouteParams } from '@/navigation';
import { InputPopoverModal, InputPopoverProvider, PASSPORT_HINT_POPOVER_ID, PassportHintPopover } from '@/ui/popover';
import { DeadEnd } from '../check/DeadEnd';
import { THSRUpsellingCheckForm } from '../check/THSRUpsellingCheckForm';
import { type THSRUpsellingCheckParams, useTHSRUpsellingCheckData } from '../check/useTHSRUpsellingCheckData';

declare module '@/navigation/RouteParams' {
  interface RouteParams {
    THSRUpsellingCheck: THSRUpsellingCheckParams;
  }
}

/** Books rail tickets that are added to an order. */
export function THSRUpsellingCheck() {
  const { data, error, isImpossible } = useTHSRUpsellingCheckData(useRouteParams(ROUTE_NAME_MAP.THSR_UPSELLING_CHECK));

  // Data wins over a failure: once it is there, the form stays even with an error set. With
  // neither data nor a failure the screen stays blank.
  if (!data) return error || isImpossible ? <DeadEnd error={error} /> : null;
  return (
    <InputPopoverProvider>
      <THSRUpsellingCheckForm {...data} />
      <InputPopoverModal popoverId={PASSPORT_HINT_POPOVER_ID} width="auto">
        <PassportHintPopover />
      </InputPopoverModal>
    </InputPopoverProvider>
  );
}
