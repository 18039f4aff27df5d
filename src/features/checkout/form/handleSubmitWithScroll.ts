import type { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import type { CheckForm } from './createCheckForm';

type Scroll = ReturnType<typeof useFormErrorScroll>['scrollToFirstError'];

/** Submits the form, or shows all that is wrong with it and goes to the first error. */
export async function handleSubmitWithScroll(
  form: CheckForm,
  scrollViewRef: Parameters<Scroll>[1],
  scrollToFirstError: Scroll,
  order: Parameters<Scroll>[2],
): Promise<void> {
  const errors = form.validateForm();
  if (Object.keys(errors).length === 0) {
    await form.handleSubmit();
    // The server may have refused a field that is out of sight.
    scrollToFirstError(form.store.getState().refusals, scrollViewRef, order);
    return;
  }
  form.touchAll();
  scrollToFirstError(errors, scrollViewRef, order);
}
