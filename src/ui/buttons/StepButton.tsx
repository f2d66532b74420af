import styled from '@emotion/styled';
import { useTexts } from '../../i18n/useTexts';
import { ChevronLeftIcon, ChevronRightIcon } from '../icons/ChevronIcons';
import { IconButton } from './IconButton';

interface StepButtonProps {
  to: 'previous' | 'next';
  /** Absent when there is nothing to go to in this direction. */
  go?: () => void;
}

/** Leads one step back or on. It keeps the focus also when it leads nowhere, so that nobody has to find it again. */
export function StepButton({ to, go }: StepButtonProps) {
  const { t } = useTexts('global');
  const isBack = to === 'previous';
  const Icon = isBack ? ChevronLeftIcon : ChevronRightIcon;
  return (
    <Arrow aria-label={isBack ? t('previous') : t('next')} aria-disabled={!go} onClick={go}>
      <Icon color="currentColor" />
    </Arrow>
  );
}

const Arrow = styled(IconButton)({ '&[aria-disabled=true]': { opacity: 0.3, cursor: 'not-allowed' } });
