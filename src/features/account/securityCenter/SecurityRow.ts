import styled from '@emotion/styled';

/** One thing within a card of the security centre: a line on the console, a column on the phone. */
export const SecurityRow = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: theme.isConsole ? 'row' : 'column',
  alignItems: theme.isConsole ? 'center' : 'start',
  gap: theme.isConsole ? 0 : 8,
  paddingBlock: 16,
  borderBlockStart: `1px solid ${theme.colors.itemBorder}`,
  fontSize: '0.875rem',
  '&:last-child': { paddingBlockEnd: 0 },
}));
