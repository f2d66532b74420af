import styled from '@emotion/styled';

/** Two tiles a row. The first of an odd number has a row to itself. */
export const AttachmentsGrid = styled.div({
  display: 'grid',
  gridTemplateColumns: '1fr 1fr',
  gap: 4,
  '& > :first-of-type:nth-last-of-type(odd)': { gridColumn: '1 / -1', aspectRatio: '16 / 10' },
});
