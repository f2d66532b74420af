/*
 * Draws a row of dots with the active one marked, and puts a button at either side when the caller
 * can change the step. It holds no state: a tap reports the wanted step, and the dots move once
 * the caller passes it back.
 */
import styled from '@emotion/styled';
import { StepButton } from '../buttons/StepButton';

interface StepDotsProps {
  steps: number;
  /**
   * Counts from zero: of 3 steps the last is 2, which screen readers get as "3 / 3".
   */
  activeStep: number;
  /** Lets somebody move from step to step. */
  onChange?: (step: number) => void;
}

/** How far somebody has come: one dot a step. */
export function StepDots({ steps, activeStep, onChange }: StepDotsProps) {
  const dots = (
    <Dots role="img" aria-label={`${activeStep + 1} / ${steps}`}>
      {Array.from({ length: steps }, (_, step) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place.
        <Dot key={step} isActive={step === activeStep} />
      ))}
    </Dots>
  );
  if (!onChange) return dots;
  // At either end `go` is undefined, so a step below 0 or past the last one is not reported.
  return (
    <Bar>
      <StepButton to="previous" go={activeStep > 0 ? () => onChange(activeStep - 1) : undefined} />
      {dots}
      <StepButton to="next" go={activeStep < steps - 1 ? () => onChange(activeStep + 1) : undefined} />
    </Bar>
  );
}

const Bar = styled.div({ display: 'flex', alignItems: 'center', gap: 8 });

const Dots = styled.div({ display: 'flex', gap: 8 });

const Dot = styled.span<{ isActive: boolean }>(({ theme, isActive }) => ({
  width: 8,
  height: 8,
  borderRadius: '50%',
  background: isActive ? theme.colors.tavrinCtaColor : theme.colors.carouselActive,
  opacity: isActive ? 1 : 0.4,
}));
