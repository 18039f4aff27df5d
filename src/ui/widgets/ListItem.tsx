/*
 * Draws a pressable menu row with a label, an optional icon and second line, and a chevron on iOS
 * only.
 */
import { isIOS } from '@/core/config';
import type { glyphMaps } from '@/ui/icons/glyphMaps.generated';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Label, Row, SubLabel, Texts } from './ListItem.styles';

type ListItemProps = {
  /**
   * Limited to the names in the `line` glyph map, so a misspelt icon fails type checking.
   */
  icon?: keyof typeof glyphMaps.line;
  label: string;
  subLabel?: string;
  onPress: () => void;
  testID?: string;
};

/** A row of a menu. */
export function ListItem({ icon, label, subLabel, onPress, testID }: ListItemProps) {
  // The background depends on `pressed`, so it is passed as a style function and not set in `Row`.
  return (
    <Row
      testID={testID}
      role="button"
      onPress={onPress}
      style={({ pressed }) => ({ backgroundColor: pressed ? colors.primary[0] : colors.neutral[0] })}
    >
      {icon !== undefined && <Icon name={icon} size={20} gapWidth={16} color={colors.neutral[7]} />}
      <Texts>
        <Label>{label}</Label>
        {!!subLabel && <SubLabel>{subLabel}</SubLabel>}
      </Texts>
      {!!isIOS && <Icon name="chevron-right" size={20} gapWidth={0} color={colors.neutral[7]} />}
    </Row>
  );
}
