import styled from '@emotion/styled';

/** As high as the screen, so that what is in it scrolls and not the page. */
export const ScreenFrame = styled.div({
  display: 'flex',
  flexDirection: 'column',
  height: ['100vh', '100dvh'],
});
