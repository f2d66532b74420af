/*
 * Lays out a page as a column of header, content and footer. Header properties pass straight
 * through to `ScreenHeader`.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { ScreenHeader, type ScreenHeaderProps } from '../../../ui/layout/ScreenHeader';

interface TimeOffPageProps extends ScreenHeaderProps {
  /** Stays in reach at the bottom. */
  actions?: ReactNode;
  children: ReactNode;
}

export function TimeOffPage({ actions, children, ...header }: TimeOffPageProps) {
  return (
    <Page>
      <ScreenHeader {...header} />
      <Content>{children}</Content>
      <Actions>{actions}</Actions>
    </Page>
  );
}

const Page = styled.main({
  display: 'flex',
  flexDirection: 'column',
  height: '100%',
  background: '#f5f5f9',
  fontSize: '1rem',
});

/**
 * Takes the height that is left and scrolls by itself, so header and footer stay in place.
 */
const Content = styled.div({ flex: 1, padding: 16, overflowY: 'auto' });

/**
 * Without actions the footer is empty and disappears, along with its border and padding.
 */
const Actions = styled.footer(({ theme }) => ({
  display: 'grid',
  gap: 12,
  padding: '12px 16px calc(12px + env(safe-area-inset-bottom))',
  borderTop: `1px solid ${theme.colors.divider}`,
  background: theme.colors.bgMain,
  '&:empty': { display: 'none' },
}));
