import { Bar, Label } from './ApplePayButton.styles';

// Apple's systems draw their logo for this character.
const LOGO = '\uF8FF';

export function ApplePayButton({ onPress }: { onPress: () => void }) {
  return (
    <Bar testID="apple-pay-button" role="button" onPress={onPress}>
      <Label>{`${LOGO}Pay`}</Label>
    </Bar>
  );
}
