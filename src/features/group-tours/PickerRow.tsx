import { ItemContent, ItemSub, Row, StyledIcon, Wrap } from '@/features/search/blocks/suggestionRow.styles';
import { Title } from './PickerRow.styles';

type PickerRowProps = {
  title: string;
  subtitle?: string;
  /** Of the line icons. */
  icon: string;
  onPress: () => void;
  testID?: string;
};

/** A place to choose, drawn as in the search for stays. */
export function PickerRow({ title, subtitle = '', icon, onPress, testID }: PickerRowProps) {
  return (
    <Wrap testID={testID} accessibilityRole="button" onPress={onPress}>
      <Row>
        <StyledIcon name={icon} />
        <ItemContent>
          <Title>{title}</Title>
          {subtitle !== '' && <ItemSub>{subtitle}</ItemSub>}
        </ItemContent>
      </Row>
    </Wrap>
  );
}
