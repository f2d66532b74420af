import styled from '@emotion/styled';

/** A word between two ways to go on, with a line on each side. */
export const AuthDivider = styled.p(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  margin: 0,
  color: theme.colors.tableCell,
  fontSize: '0.75rem',
  textAlign: 'center',
  textTransform: 'uppercase',
  '&::before, &::after': {
    content: '""',
    flex: 1,
    minWidth: 16,
    borderBlockStart: `1px solid ${theme.colors.divider}`,
  },
}));
