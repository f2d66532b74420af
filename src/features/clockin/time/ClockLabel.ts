import styled from '@emotion/styled';

/** Says which time stands below it. */
export const ClockLabel = styled.div(({ theme }) => ({
  marginBottom: 4,
  color: theme.colors.tableCell,
  fontSize: '0.85rem',
}));
