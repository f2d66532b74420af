import styled from '@emotion/styled';
import { waitBehind } from './waitBehind';

/**
 * Holds pages of which one opens over the other. The one behind is `hidden`: it stays as it is, out of sight, and comes
 * back at once and where it was scrolled to.
 */
export const PageStack = styled.div({
  display: 'grid',
  gridTemplateRows: 'minmax(0, 1fr)',
  gridTemplateColumns: 'minmax(0, 1fr)',
  height: '100%',
  // Each page has a `transform` from the start: to get its first one, a phone would look through all its cards.
  '& > *': { gridArea: '1 / 1', transform: 'translateY(0)' },
  '& > [hidden]': { display: 'block', ...waitBehind },
});
