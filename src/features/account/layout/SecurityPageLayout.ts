import styled from '@emotion/styled';

/** A page that stands over the security centre: on a phone its parts share out the height. */
export const SecurityPageLayout = styled.main(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'space-evenly',
  gap: 24,
  width: '75%',
  minHeight: theme.isConsole ? undefined : '100dvh',
  marginInline: 'auto',
  paddingBlock: 24,
  color: theme.colors.title,
  [`@media ${theme.themeDevices.sm}`]: { minHeight: 'auto' },
}));

/** What the page is about: a picture, a title and a text. */
export const SecurityPageHeader = styled.header({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 16,
  textAlign: 'center',
  textWrap: 'balance',
  '& h1': { margin: 0, fontSize: '1.125rem', fontWeight: 500 },
  '& p': { margin: 0, fontSize: '0.875rem', lineHeight: 1.4 },
});
