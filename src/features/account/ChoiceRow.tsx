/*
 * Draws one option of a single-choice list as a pressable radio row. It keeps no choice of its
 * own: the parent passes isChosen, which sets both the accessibility state and the circle icon,
 * and changes it after onPress.
 */
import { Icon } from '@/ui/icons/Icon';
import { Detail, Name, Row, Texts } from './ChoiceRow.styles';

type ChoiceRowProps = {
  name: string;
  /**
   * Also decides the weight of the name: 500 with a detail, 400 without. Only undefined counts as
   * none, so an empty string still adds a second line.
   */
  detail?: string;
  isChosen: boolean;
  onPress: () => void;
  testID: string;
};

/** A language or a currency, in a list of which one is chosen. */
export function ChoiceRow({ name, detail, isChosen, onPress, testID }: ChoiceRowProps) {
  return (
    <Row
      testID={testID}
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={({ pressed }) => pressed && { backgroundColor: '#DCF1FA' }}
    >
      <Texts>
        <Name $isTitle={detail !== undefined}>{name}</Name>
        {detail !== undefined && <Detail>{detail}</Detail>}
      </Texts>
      {isChosen ? (
        <Icon type="solid" name="circle-dot" size={24} gapWidth={0} color="#1EA1D6" />
      ) : (
        <Icon name="circle" size={24} gapWidth={0} color="#BDBDBD" />
      )}
    </Row>
  );
}
