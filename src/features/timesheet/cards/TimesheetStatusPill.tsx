/*
 * Styles the pill that shows a status in white on a coloured ground.
 */
import styled from '@emotion/styled';

/**
 * The keys are also the allowed values of `variant`, so a new colour starts here.
 */
const BACKGROUNDS = { pending: '#eba006', success: '#66bb6a', failure: '#bb6666' };

/** A status in a colour of its own. */
export const TimesheetStatusPill = styled('span', { shouldForwardProp: (name) => name !== 'variant' })<{
  variant: keyof typeof BACKGROUNDS;
}>(({ theme, variant }) => ({
  ...theme.flexCenter,
  display: 'inline-flex',
  minWidth: '11.5ch',
  minHeight: '1.6rem',
  paddingInline: 6,
  borderRadius: 100,
  background: BACKGROUNDS[variant],
  color: '#fff',
}));
