import type { ViewProps } from 'react-native';

import { CrossIcon, Deleter, Name, Wrap } from './Chip.styles';

type ChipProps = ViewProps & { text: string; onDelete: () => void };

export function Chip({ text, onDelete, ...rest }: ChipProps) {
  return (
    <Wrap {...rest}>
      <Name>{text}</Name>
      <Deleter accessibilityRole="button" onPress={() => onDelete()}>
        {({ pressed }) => (
          <CrossIcon type="solid" name="times-circle" size={20} color={pressed ? '#595959' : '#BFBFBF'} />
        )}
      </Deleter>
    </Wrap>
  );
}
