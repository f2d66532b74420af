import styled from '@emotion/styled';

/** The questions of a screen, below its title. */
export const QuestionBody = styled.section({ padding: '12px 16px', lineHeight: 1.5 });

/** What the worker agrees to. */
export const Acknowledgement = styled.p(({ theme }) => ({
  margin: '0 0 8px',
  padding: 12,
  borderRadius: 6,
  background: theme.colors.bgSecondary,
}));
