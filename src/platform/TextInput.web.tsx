import { type ComponentProps, useRef } from 'react';
import { TextInput as WebTextInput } from 'react-native';

// Our own fields show their focus themselves.
const withoutOutline = { outlineStyle: 'none' } as object;

/**
 * The toolkit's text box for browsers never reports the end of editing, so it is raised when the box loses the focus
 * and when the return key is pressed: once for each, and not again for a text already reported.
 * A read-only box takes no focus, as on a phone.
 */
export function TextInput({
  editable = true,
  onFocus,
  onBlur,
  onChangeText,
  onEndEditing,
  onSubmitEditing,
  style,
  ...props
}: ComponentProps<typeof WebTextInput>) {
  const isReported = useRef(false);

  return (
    <WebTextInput
      {...props}
      style={[withoutOutline, style]}
      editable={editable}
      focusable={editable}
      pointerEvents={editable ? props.pointerEvents : 'none'}
      onFocus={(event) => {
        isReported.current = false;
        onFocus?.(event);
      }}
      onChangeText={(text) => {
        isReported.current = false;
        onChangeText?.(text);
      }}
      onSubmitEditing={(event) => {
        // Otherwise the box loses the focus right after this.
        if (props.blurOnSubmit === false) {
          isReported.current = true;
          onEndEditing?.(event as never);
        }
        onSubmitEditing?.(event);
      }}
      onBlur={(event) => {
        onBlur?.(event);
        if (!isReported.current) onEndEditing?.(event as never);
      }}
    />
  );
}
