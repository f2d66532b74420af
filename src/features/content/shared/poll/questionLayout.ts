import styled from '@emotion/styled';

/** One question of a list: its number, and a column with its text and what answers it. */
export const QuestionRow = styled.div({ display: 'flex', marginBottom: '1rem' });

export const QuestionNumber = styled.span({ marginInlineEnd: '0.5rem', color: '#516177' });

export const QuestionField = styled.div({
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  justifyContent: 'space-between',
  minWidth: 0,
});
