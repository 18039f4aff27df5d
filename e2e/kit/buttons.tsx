// biome-ignore-all lint/correctness/noReactNativeRawText: a button puts its words into a text itself.
import { Button, type ButtonProps } from '@/ui/widgets/Button';
import { LoadingDots } from '@/ui/widgets/LoadingDots';
import { Line, Page, Sample } from './parts';

/**
 * Three types times three levels make nine samples. `as const` keeps the words as literal types,
 * which the button's props ask for.
 */
const TYPES = ['solid', 'outline', 'flat'] as const;
const LEVELS = ['primary', 'secondary', 'danger'] as const;
/**
 * Within a sample, four states times three sizes give twelve buttons with words. A last line adds
 * three with an icon alone, one loading and one pill.
 */
const SIZES = ['large', 'medium', 'small'] as const;

/**
 * The name becomes part of the test id, spaces included, as in solid-primary-icon and text-large.
 * Changing a name therefore changes the ids of its three sizes in all nine samples.
 */
const STATES: [string, ButtonProps][] = [
  ['text', {}],
  ['icon and text', { icon: { name: 'plus' } }],
  ['loading', { isLoading: true }],
  ['disabled', { disabled: true }],
];

export function Buttons() {
  // The state is spread after type, level and size, so a state that set one of these would win
  // over the loops.
  return (
    <Page>
      {TYPES.flatMap((type) =>
        LEVELS.map((level) => (
          <Sample key={type + level} name={`${type} ${level}`}>
            {STATES.map(([name, state]) => (
              <Line key={name}>
                {SIZES.map((size) => (
                  <Button
                    key={size}
                    type={type}
                    level={level}
                    size={size}
                    {...state}
                    testID={`${type}-${level}-${name}-${size}`}
                  >
                    Enable
                  </Button>
                ))}
              </Line>
            ))}
            <Line>
              {SIZES.map((size) => (
                <Button key={size} type={type} level={level} size={size} icon={{ name: 'search' }} />
              ))}
              <Button type={type} level={level} icon={{ name: 'search' }} isLoading />
              <Button type={type} level={level} shape="pill" icon={{ type: 'solid', name: 'heart', color: '#f4511e' }}>
                Pill
              </Button>
            </Line>
          </Sample>
        )),
      )}
      <Sample name="full width">
        <Button isFluid size="large">
          button
        </Button>
      </Sample>
      <Sample name="dots">
        <Line>
          <LoadingDots />
          <LoadingDots size="medium" color="#1e9fd2" />
        </Line>
      </Sample>
    </Page>
  );
}
