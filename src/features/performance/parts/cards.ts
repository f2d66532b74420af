import styled from '@emotion/styled';
import { Link } from 'react-router';

export const Card = styled.section(({ theme }) => ({
  position: 'relative',
  padding: 16,
  border: '1px solid #e0e1ea',
  borderRadius: theme.dimensions.borderRadCard,
  background: theme.colors.bgMain,
  boxShadow: theme.shadow.post,
}));

export const CardTitle = styled.h2(({ theme }) => ({
  margin: 0,
  color: theme.colors.perfAndRewards.pageTitle,
  fontSize: '1rem',
  fontWeight: 500,
}));

/** A link to another performance screen. */
export const ScreenLink = styled(Link)(({ theme }) => ({
  display: 'inline-flex',
  alignItems: 'center',
  minHeight: 44,
  color: theme.colors.primary,
  fontSize: '0.875rem',
  textDecoration: 'none',
}));

/** A link on its own, between cards. */
export const CentredLink = styled(ScreenLink)({ justifySelf: 'center', padding: '0 16px' });

/** A link at the end of a card. On a phone, a tap anywhere on the card follows it. */
export const CardLink = styled(ScreenLink)(({ theme }) => ({
  display: 'flex',
  justifyContent: 'flex-end',
  marginBottom: -12,
  ...(!theme.isConsole && { '&::after': { content: '""', position: 'absolute', inset: 0 } }),
}));

/** A figure above what it counts. */
export const BigFigure = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  gap: 4,
  color: theme.colors.perfAndRewards.mainFont,
  fontSize: '1.75rem',
  fontWeight: 500,
}));

export const Caption = styled.span(({ theme }) => ({
  color: theme.colors.perfAndRewards.mainFont,
  fontSize: '0.8125rem',
  overflowWrap: 'anywhere',
}));
