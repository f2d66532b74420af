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
  '& > *': { gridArea: '1 / 1' },
  '& > [hidden]': { display: 'block', ...waitBehind },
});
