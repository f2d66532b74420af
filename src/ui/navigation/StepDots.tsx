import styled from '@emotion/styled';
import { useTexts } from '../../i18n/useTexts';
import { IconButton } from '../buttons/IconButton';
import { ChevronLeftIcon, ChevronRightIcon } from '../icons/ChevronIcons';

interface StepDotsProps {
  steps: number;
  activeStep: number;
  /** Lets somebody move from step to step. */
  onChange?: (step: number) => void;
}

/** How far somebody has come: one dot a step. */
export function StepDots({ steps, activeStep, onChange }: StepDotsProps) {
  const { t } = useTexts('global');
  const dots = (
    <Dots role="img" aria-label={`${activeStep + 1} / ${steps}`}>
      {Array.from({ length: steps }, (_, step) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a step is its place.
        <Dot key={step} isActive={step === activeStep} />
      ))}
    </Dots>
  );
  if (!onChange) return dots;
  return (
    <Bar>
      <Arrow aria-label={t('previous')} disabled={activeStep === 0} onClick={() => onChange(activeStep - 1)}>
        <ChevronLeftIcon />
      </Arrow>
      {dots}
      <Arrow
        aria-label={t('next')}
        disabled={activeStep === steps - 1}
        onClick={() => onChange(activeStep + 1)}
      >
        <ChevronRightIcon />
      </Arrow>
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

const Arrow = styled(IconButton)({ '&:disabled': { opacity: 0.4 } });
