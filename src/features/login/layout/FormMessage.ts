import styled from '@emotion/styled';

/** What is wrong with a form as a whole. Two lines have their place, so that the button below stays where it is. */
export const FormMessage = styled.p(({ theme }) => ({
  margin: 0,
  minHeight: '2.5rem',
  color: theme.colors.tvInput.error,
  fontSize: '0.875rem',
  lineHeight: 1.4,
  textAlign: 'center',
  textWrap: 'balance',
}));
