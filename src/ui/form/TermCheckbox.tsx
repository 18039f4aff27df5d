import { Children, type ReactNode } from 'react';

import { spokenState } from '@/ui/spokenState';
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

  return (
    <>
      <TouchableWrap
        ref={useFieldRef(fieldName)}
        testID={testID}
        accessibilityRole="checkbox"
        {...spokenState({ checked: defaultValue })}
        activeOpacity={1}
        underlayColor={colors.primary[0]}
        onPress={() => onChange(!defaultValue)}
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
