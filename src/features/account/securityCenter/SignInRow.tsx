import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { SecurityRow } from './SecurityRow';

interface SignInRowProps {
  icon: ReactNode;
  text: string;
  status: ReactNode;
  action?: ReactNode;
}

/** One way of signing in, and how it stands. */
export const SignInRow = ({ icon, text, status, action }: SignInRowProps) => (
  <SecurityRow>
    <Column share="45%">
      <IconBox>{icon}</IconBox>
      {text}
    </Column>
    <Column share="33%">{status}</Column>
    <Column share="22%">{action}</Column>
  </SecurityRow>
);

const Column = styled.div<{ share: string }>(({ theme, share }) => ({
  display: 'flex',
  alignItems: 'center',
  flexBasis: theme.isConsole ? share : undefined,
  // On a phone the columns stand below each other: in line with the text, not with its icon.
  '&:not(:first-of-type)': { marginInlineStart: theme.isConsole ? 0 : 35 },
  '&:empty': { display: theme.isConsole ? undefined : 'none' },
}));

const IconBox = styled.span({ display: 'flex', flex: 'none', width: 35 });
