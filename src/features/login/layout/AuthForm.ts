import styled from '@emotion/styled';

/** As wide as its page, also with large letters: a text field would ask for more. */
export const AuthForm = styled.form({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: 10,
  width: '100%',
});
