import styled from '@emotion/styled';

const BACKGROUNDS = { pending: '#eba006', success: '#66bb6a', failure: '#bb6666' };

/** A status in a colour of its own. */
export const TimesheetStatusPill = styled('span', { shouldForwardProp: (name) => name !== 'variant' })<{
  variant: keyof typeof BACKGROUNDS;
}>(({ theme, variant }) => ({
  ...theme.flexCenter,
  display: 'inline-flex',
  minWidth: '6.4rem',
  minHeight: '1.6rem',
  paddingInline: 6,
  borderRadius: '0.8rem',
  background: BACKGROUNDS[variant],
  color: '#fff',
}));
