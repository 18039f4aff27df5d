/*
 * Draws a labelled row that ticks and unticks at a tap and tells its owner. The tick shown is the
 * row's own state, so it changes at once, and it gives way whenever the owner passes a different
 * checked value.
 */
import { Icon } from '@/ui/icons/Icon';
import { spokenState } from '@/ui/spokenState';
import { colors } from '@/ui/tokens';
import { Content, Label, LabelRow, Row, SubLabel, Texts } from './CheckboxItem.styles';
import { useOwnState } from './useOwnState';

type CheckboxItemProps = {
  /** Without a name, taps do nothing. */
  name?: string;
  id?: string;
  label?: string;
  subLabel?: string;
  checked?: boolean;
  onPress?: (name: string, id: string | undefined, isTicked: boolean) => void;
};

export function CheckboxItem({ name, id, label, subLabel, checked = false, onPress }: CheckboxItemProps) {
  const [isTicked, setIsTicked] = useOwnState(checked);

  function handlePress() {
    if (!name) return;
    // The owner gets the state after the tap, not before it. Both calls negate the isTicked of
    // this render, so what is told and what is shown agree.
    onPress?.(name, id, !isTicked);
    setIsTicked(!isTicked);
  }

  return (
    <Row
      testID={`checkbox-${name}`}
      accessibilityRole="checkbox"
      {...spokenState({ checked: isTicked })}
      onPress={handlePress}
    >
      <Content>
        <Texts>
          <LabelRow>
            <Label>{label}</Label>
            {name === 'instantBooking' && <Icon type="solid" name="instant-book" size={16} color={colors.warning[5]} />}
          </LabelRow>
          {!!subLabel && <SubLabel>{subLabel}</SubLabel>}
        </Texts>
        {isTicked ? (
          <Icon type="solid" name="check-square" size={24} color="#1EA1D6" gapWidth={0} />
        ) : (
          <Icon type="line" name="square" size={24} color="#BDBDBD" gapWidth={0} />
        )}
      </Content>
    </Row>
  );
}
