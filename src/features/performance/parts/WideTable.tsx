import styled from '@emotion/styled';
import type { ReactNode } from 'react';

/** A table that scrolls sideways where large letters leave no room for it. */
export function WideTable({ children }: { children: ReactNode }) {
  return (
    <Scroller>
      <Table>{children}</Table>
    </Scroller>
  );
}

const Scroller = styled.div({ overflowX: 'auto' });

const Table = styled.table({
  width: '100%',
  borderCollapse: 'collapse',
  fontSize: '0.8125rem',
  overflowWrap: 'normal',
  '& th, & td': { padding: '8px 4px', fontWeight: 400, textAlign: 'center' },
  // Whatever stands first in its row.
  '& tr > :not(* + *)': { textAlign: 'start' },
});
