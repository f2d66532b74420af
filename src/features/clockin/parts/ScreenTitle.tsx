/*
 * Puts an icon above a centred heading at the top of a screen. The icon is drawn as it comes, so a
 * caller who wants the round frame wraps it in `IconBadge` first.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';

interface ScreenTitleProps {
  icon: ReactNode;
  children: ReactNode;
}

export function ScreenTitle({ icon, children }: ScreenTitleProps) {
  return (
    <Header>
      {icon}
      <Title>{children}</Title>
    </Header>
  );
}

/** A round frame for the icon above a title. A warning sign needs none. */
export const IconBadge = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  width: '3rem',
  height: '3rem',
  border: `1px solid ${theme.colors.divider}`,
  borderRadius: '50%',
  background: theme.colors.bgSecondary,
  color: theme.colors.success,
}));

const Header = styled.header({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 8,
  padding: '16px 16px 12px',
});

/**
 * An `h1`, so a screen should have one title of this kind. Its margin is zero because the header's
 * gap and padding do the spacing.
 */
const Title = styled.h1(({ theme }) => ({
  margin: 0,
  color: theme.colors.darkTitle,
  fontSize: '1.25rem',
  fontWeight: 500,
  textAlign: 'center',
}));
