import styled from '@emotion/styled';

/** What is wrong with a form as a whole. Its lines have their place, so that the button below stays where it is. */
export const FormMessage = styled.p<{ lines?: number }>(({ theme, lines = 2 }) => ({
  margin: 0,
  minHeight: `${lines * 1.25}rem`,
  color: theme.colors.tvInput.error,
  fontSize: '0.875rem',
  lineHeight: 1.4,
  textAlign: 'center',
  textWrap: 'balance',
}));
