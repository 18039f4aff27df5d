import { Bar, Bubble, Button, Count, Row, SubText, Text } from './BottomFixedButton.styles';

type BottomFixedButtonProps = { text: string; subText?: string | null; count?: number; onPress: () => void };

export function BottomFixedButton({ text, subText = null, count = 0, onPress }: BottomFixedButtonProps) {
  return (
    <Bar>
      <Button accessibilityRole="button" onPress={() => onPress()}>
        <Row>
          <Text>{text}</Text>
          {count > 0 && (
            <Bubble>
              <Count>{count}</Count>
            </Bubble>
          )}
        </Row>
        {Boolean(subText) && <SubText>{subText}</SubText>}
      </Button>
    </Bar>
  );
}
