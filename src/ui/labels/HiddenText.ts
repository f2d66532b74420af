import styled from '@emotion/styled';

/** Text for screen readers only. */
export const HiddenText = styled.span({
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  whiteSpace: 'nowrap',
});
