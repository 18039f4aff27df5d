import { Bar, Circle, Connector, Step, StepNumber } from './CheckProgressBar.styles';

const STEPS = [1, 2, 3];

/** How far the guest is on the way to a paid order. `extraStep`: a step that has no number is being taken. */
export function CheckProgressBar({ step, extraStep = false }: { step: number; extraStep?: boolean }) {
  return (
    <Bar testID="check-progress" accessible role="img" aria-label={`${step} / ${STEPS.length}`}>
      {STEPS.map((number) => (
        <Step key={number}>
          <Circle testID={`check-progress-${number}`} aria-selected={number <= step} $isActive={number <= step}>
            <StepNumber>{number}</StepNumber>
          </Circle>
          {number < STEPS.length && <Connector $isActive={number < step || (number === step && extraStep)} />}
        </Step>
      ))}
    </Bar>
  );
}
