import { type ComponentProps, useRef } from 'react';
import { TextInput as WebTextInput } from 'react-native';

// Our own fields show their focus themselves.
const withoutOutline = { outlineStyle: 'none' } as object;

/** A browser sends the caret to the end where a text is shown in another way than typed, as a card's number is. */
function keepCaret({ target }: { target: unknown }) {
  const box = target as HTMLInputElement;
  const typed = box.value;
  // Gaps come and go with the regrouping, so only what stands between them is counted.
  const behind = typed.slice(box.selectionEnd ?? 0).replace(/\s/g, '').length;
  queueMicrotask(() => {
    if (box.value === typed || box.selectionEnd === null) return;
    const place = box.value.search(RegExp(`(\\s*\\S){${behind}}$`));
    box.setSelectionRange(place, place);
  });
}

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
      onChange={keepCaret}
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
