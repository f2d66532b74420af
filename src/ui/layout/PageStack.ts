import styled from '@emotion/styled';
import { waitBehind } from './waitBehind';

/**
 * Pages of which one opens over the other. The one behind is `hidden`: it stays as it is, out of sight, and comes back
 * at once and where it was scrolled to.
 */
export const PageStack = styled.div({
  display: 'grid',
  gridTemplateRows: 'minmax(0, 1fr)',
  gridTemplateColumns: 'minmax(0, 1fr)',
  height: '100%',
  // A page that has had a place from the start goes behind at once: at the first one, a phone looks through all its cards.
  '& > *': { gridArea: '1 / 1', transform: 'translateY(0)' },
  '& > [hidden]': { display: 'block', ...waitBehind },
});
