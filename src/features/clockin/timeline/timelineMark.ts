import styled from '@emotion/styled';

/** The place of an icon on the line. */
export const TimelineMark = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  width: '1.5rem',
  height: '1.5rem',
  color: 'rgba(145, 158, 171, 1)',
  '&[data-state=done]': { color: 'rgba(42, 199, 105, 1)' },
  '&[data-state=planned]': { color: 'rgba(149, 151, 154, 0.75)' },
}));
