import styled from '@emotion/styled';
import type { ReactNode } from 'react';

/** A table. In large letters, its cells stand in lines, and those with `data-column` name their columns. */
export function WideTable({ children }: { children: ReactNode }) {
  return (
    <Scroller>
      <Table>{children}</Table>
    </Scroller>
  );
}

/** A table that is still too wide scrolls by itself, and not the whole page. */
const Scroller = styled.div({ containerType: 'inline-size', overflowX: 'auto' });

const Table = styled.table({
  width: '100%',
  borderCollapse: 'collapse',
  fontSize: '0.8125rem',
  overflowWrap: 'normal',
  '& th, & td': { padding: '8px 4px', fontWeight: 400, textAlign: 'center' },
  // The first cell of each row.
  '& tr > :not(* + *)': { textAlign: 'start' },
  '@container (max-width: 32ch)': {
    '& thead': { display: 'none' },
    '& tr': { display: 'flex', flexWrap: 'wrap', alignItems: 'center', columnGap: '1ch', paddingBlock: 8 },
    '& tr + tr': { borderTop: '1px solid #e0e1ea' },
    '& th, & td': { padding: '2px 4px' },
    '& td[colspan]': { width: '100%' },
    '& th': { flex: '1 0 60%', order: -2 },
    // A button stands beside the name of its row.
    '& td:not([data-column], [colspan])': { order: -1 },
    '& [data-column]::before': { content: 'attr(data-column) " "', color: '#6b6b6b' },
  },
});
