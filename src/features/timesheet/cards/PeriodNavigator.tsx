import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { IconButton } from '../../../ui/buttons/IconButton';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';
import { ChevronLeftIcon, ChevronRightIcon } from '../../../ui/icons/ChevronIcons';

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
  const { t } = useTexts('global');
  return (
    <Bar>
      <Arrow aria-label={t('previous')} disabled={loading || !goToPrevious} onClick={goToPrevious}>
        <ChevronLeftIcon color="currentColor" />
      </Arrow>
      {loading ? <SizedSpinner /> : <Title>{title}</Title>}
      <Arrow aria-label={t('next')} disabled={loading || !goToNext} onClick={goToNext}>
        <ChevronRightIcon color="currentColor" />
      </Arrow>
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

const Arrow = styled(IconButton)({ '&:disabled': { opacity: 0.3 } });
