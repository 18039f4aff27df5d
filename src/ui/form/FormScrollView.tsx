import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

type FormScrollViewProps = ScrollViewProps & { children: ReactNode; ref?: Ref<ScrollViewInstance> };

/** Between the keyboard and the field being filled in. */
const SPACE_UNDER_FIELD = 16;

/** Keeps the field being filled in clear of the on-screen keyboard. */
export function FormScrollView({ ref, ...props }: FormScrollViewProps) {
  return (
    <KeyboardAwareScrollView
      ref={ref as never}
      bottomOffset={SPACE_UNDER_FIELD}
      // Else a closing keyboard takes the page back to where its field was pressed, whatever the guest looks at now.
      disableScrollOnKeyboardHide
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
}
