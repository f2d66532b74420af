import styled from '@emotion/styled';

/** Words for those who listen to the page. */
export const HiddenText = styled.span({
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  whiteSpace: 'nowrap',
});
