import styled from '@emotion/styled';

/** What there is to do, always at hand on a phone. It comes last in an `AuthPageContent`, whose end it covers. */
export const BottomBar = styled.footer(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 8,
  position: 'sticky',
  zIndex: 1,
  insetBlockEnd: 0,
  // As wide as the page; embedded, as its frame.
  width: ['100vw', '100cqi'],
  marginBlock: 'auto -48px',
  padding: 16,
  background: '#fff',
  boxShadow: '0 -2px 12px rgba(36, 35, 101, 0.08)',
  // In a low window it would cover a third of the page.
  [`@media ${theme.themeDevices.flat}`]: { position: 'static' },
  [`@media ${theme.themeDevices.card}`]: {
    position: 'static',
    width: '100%',
    marginBlock: 0,
    padding: 0,
    boxShadow: 'none',
  },
}));
