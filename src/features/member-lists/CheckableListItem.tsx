/*
 * Wraps a single child in a pressable row that acts as a checkbox in selection mode and as a
 * button otherwise.
 */
import type { ReactElement } from 'react';

import { Icon } from '@/ui/icons/Icon';
import { spokenState } from '@/ui/spokenState';
import { colors } from '@/ui/tokens';
import { Content, Frame } from './CheckableListItem.styles';

type CheckableListItemProps = {
  isCheckable: boolean;
  /**
   * Has no effect unless `isCheckable` is set: no box is drawn and `checked` is passed as
   * undefined.
   */
  isChecked: boolean;
  /**
   * Called without the press event in both modes, so the parent decides whether a press opens or
   * selects.
   */
  onPress: () => void;
  children: ReactElement;
  testID?: string;
};

/** A row that is one press target, with a box before it while rows are being selected. */
export function CheckableListItem({ isCheckable, isChecked, onPress, children, testID }: CheckableListItemProps) {
  return (
    <Frame
      testID={testID}
      accessibilityRole={isCheckable ? 'checkbox' : 'button'}
      {...spokenState({ checked: isCheckable ? isChecked : undefined })}
      onPress={() => onPress()}
    >
      <Content>
        {!!isCheckable && (
          <Icon
            type={isChecked ? 'solid' : 'line'}
            name={isChecked ? 'check-square' : 'square'}
            size={24}
            gapWidth={8}
            color={isChecked ? '#1ea1d6' : colors.neutral[5]}
          />
        )}
        {children}
      </Content>
    </Frame>
  );
}
