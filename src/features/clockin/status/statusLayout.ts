import styled from '@emotion/styled';

/** The time at the start, and what the worker can do now at the end; below it where large letters leave no room. */
export const StatusRow = styled.section({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 16,
  padding: 16,
  '& > *': { flex: '999 1 auto' },
  '& > :last-child': { flex: '1 1 15ch' },
});
