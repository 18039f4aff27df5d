/*
 * Draws an on/off switch that holds no state: a press only reports the opposite of isOn, and
 * colour and knob follow once the parent passes the new value back. The knob slides there in 300
 * ms.
 */
import { Knob, Pill } from './Switch.styles';

type SwitchProps = { title: string; isOn: boolean; onToggle: (isOn: boolean) => void; testID?: string };

export function Switch({ title, isOn = false, onToggle, testID }: SwitchProps) {
  return (
    <Pill
      testID={testID}
      role="switch"
      aria-label={title}
      aria-checked={isOn}
      onPress={() => onToggle(!isOn)}
      style={({ pressed }) => ({ opacity: pressed ? 0.8 : 1 })}
      $isOn={isOn}
    >
      <Knob
        style={{
          transform: [{ translateX: isOn ? 21 : 0 }],
          transitionProperty: 'transform',
          transitionDuration: '300ms',
        }}
      />
    </Pill>
  );
}
