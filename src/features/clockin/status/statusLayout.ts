import styled from '@emotion/styled';

/** The time at the start, and what the worker can do now at the end. */
export const ClockRow = styled.section({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 16,
  padding: 16,
  '& > :last-child': { flex: '0 1 8.5rem' },
});

export const ClockLabel = styled.div(({ theme }) => ({
  marginBottom: 4,
  color: theme.colors.tableCell,
  fontSize: '0.85rem',
}));
