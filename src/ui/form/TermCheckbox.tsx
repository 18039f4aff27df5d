import { Children, type ReactNode } from 'react';

import { colors } from '@/ui/tokens';
import { useFieldRef } from './FormErrorContext';
import { BoxIcon, InputCheckboxText, Row, TitleElementWrap, TitleWrap, TouchableWrap } from './TermCheckbox.styles';

type TermCheckboxProps = {
  /** Whether the box is ticked now. */
  defaultValue: boolean;
  onChange: (isTicked: boolean) => void;
  /** A list flows as one text, with links and highlights in it. */
  title?: ReactNode;
  /** A label of its own drawing, before `title`. */
  titleElement?: ReactNode;
  isError?: boolean;
  /** The error row to show under the tick row. */
  errorMessage?: ReactNode;
  indent?: boolean;
  fieldName?: string;
  testID?: string;
};

export function TermCheckbox({
  defaultValue,
  onChange,
  title = '',
  titleElement,
  isError = false,
  errorMessage,
  indent = false,
  fieldName,
  testID,
}: TermCheckboxProps) {
  const pieces = title === '' ? [] : Children.toArray(title);
  const tick = () => onChange(!defaultValue);

  return (
    <>
      <TouchableWrap
        ref={useFieldRef(fieldName)}
        testID={testID}
        accessibilityRole="checkbox"
        aria-checked={defaultValue}
        onPress={tick}
        // Without it, an iPhone's screen reader presses the middle of the row, where there may be a link.
        onAccessibilityTap={tick}
        style={({ pressed }) => pressed && { backgroundColor: colors.primary[0] }}
        $isIndented={indent}
      >
        <Row>
          <BoxIcon $isTicked={defaultValue} />
          {titleElement ? <TitleElementWrap>{titleElement}</TitleElementWrap> : null}
          {pieces.length > 0 && (
            <TitleWrap>
              <InputCheckboxText>{pieces}</InputCheckboxText>
            </TitleWrap>
          )}
        </Row>
      </TouchableWrap>
      {isError ? errorMessage : null}
    </>
  );
}
