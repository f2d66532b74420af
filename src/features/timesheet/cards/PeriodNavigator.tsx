import styled from '@emotion/styled';
import { StepButton } from '../../../ui/buttons/StepButton';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';

interface PeriodNavigatorProps {
  /** The title is not known yet. */
  loading?: boolean;
  title: string;
  /** Without it there is no way in that direction. */
  goToPrevious?: () => void;
  goToNext?: () => void;
}

/** Leads from one pay period or week to the next. */
export function PeriodNavigator({ loading, title, goToPrevious, goToNext }: PeriodNavigatorProps) {
  return (
    <Bar>
      <StepButton to="previous" go={loading ? undefined : goToPrevious} />
      <Title aria-live="polite">{loading ? <SizedSpinner /> : title}</Title>
      <StepButton to="next" go={loading ? undefined : goToNext} />
    </Bar>
  );
}

const Bar = styled.div({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 44,
  color: '#242365',
});

const Title = styled.h1({ margin: 0, fontSize: '1.25rem', fontWeight: 500, textAlign: 'center' });
