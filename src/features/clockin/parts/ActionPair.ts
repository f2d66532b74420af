import styled from '@emotion/styled';

/** Two buttons side by side, or one below the other where a word would break. */
export const ActionPair = styled.div({
  display: 'flex',
  flexWrap: 'wrap',
  gap: 12,
  '&& > *': { flex: 1, minWidth: 'min-content', paddingInline: 12, overflowWrap: 'break-word' },
});
