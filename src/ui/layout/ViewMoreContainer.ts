import styled from '@emotion/styled';

/** Holds a link above the top end corner of the (positioned) box that it stands in. */
export const ViewMoreContainer = styled.div({
  position: 'absolute',
  insetInlineEnd: 0,
  top: -22,
  '& button': { fontSize: '0.625rem' },
});
