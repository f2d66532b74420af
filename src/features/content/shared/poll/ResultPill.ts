import styled from '@emotion/styled';

/** How many have chosen an option, or the stars that a question got. */
export const ResultPill = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  minWidth: 21,
  height: 21,
  padding: '0 7px',
  borderRadius: 11,
  background: theme.colors.datePicker.activeTileBackground,
  color: theme.colors.darkTitle,
  fontSize: '0.875rem',
  fontWeight: 700,
}));
