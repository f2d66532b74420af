import styled from '@emotion/styled';

/** The column that holds a page, as wide as its big button. On a phone it starts at the top: a keyboard may come. */
export const AuthPageContent = styled.div<{ isCentred?: boolean }>(({ theme, isCentred }) => ({
  display: 'flex',
  flex: 1,
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: isCentred ? 'center' : undefined,
  gap: 24,
  width: theme.dimensions.classicBigButton.width,
  maxWidth: 'calc(100% - 32px)',
  marginInline: 'auto',
  paddingBlock: 48,
  [`@media ${theme.themeDevices.flat}`]: { paddingBlockStart: 16 },
  // Pages with a large picture mark it with this class.
  '&:has(.create-tavrin-profile)': { width: '100%', maxWidth: '100%' },
  [`@media ${theme.themeDevices.card}`]: {
    justifyContent: 'center',
    // A laptop's window has room for the whole sign-in, captcha included, but not for all the white around it.
    paddingBlock: 'clamp(16px, 50dvh - 370px, 48px)',
    '&:has(.create-tavrin-profile)': { width: '80%' },
  },
}));
