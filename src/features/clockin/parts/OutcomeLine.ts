import styled from '@emotion/styled';

/** Says what has become of a punch, in place of the button. It is as high as that, so that nothing moves. */
export const OutcomeLine = styled.p({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 8,
  minHeight: 48,
  margin: 0,
  fontSize: '1rem',
});
