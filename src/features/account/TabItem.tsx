/*
 * Draws an icon with a label below it and, when something is waiting, a badge over the icon's
 * corner. The children are a function of the pressed state, because icon and label both change
 * colour while held down.
 */
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens';
import { Badge } from '@/ui/widgets/Badge';
import { badgeStyle, Glyph, Item, Label } from './TabItem.styles';

type TabItemProps = {
  icon: string;
  /**
   * Zero, also the default, hides the badge.
   */
  count?: number;
  label: string;
  onPress: () => void;
  testID?: string;
};

/** A shortcut of the member menu, with how many things wait behind it. */
export function TabItem({ icon, count = 0, label, onPress, testID }: TabItemProps) {
  return (
    <Item testID={testID} role="button" onPress={onPress}>
      {({ pressed }) => (
        <>
          <Glyph>
            <Icon name={icon} size={32} gapWidth={0} color={pressed ? colors.primary[7] : colors.neutral[7]} />
            {count !== 0 && <Badge content={count} style={badgeStyle} />}
          </Glyph>
          <Label $isPressed={pressed}>{label}</Label>
        </>
      )}
    </Item>
  );
}
