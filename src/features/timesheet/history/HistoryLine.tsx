/*
 * Lays out a small picture beside a text that may wrap.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';

interface HistoryLineProps {
  picture: ReactNode;
  children: ReactNode;
}

/** Who did what, with their picture. */
export function HistoryLine({ picture, children }: HistoryLineProps) {
  return (
    <Row>
      <Picture>{picture}</Picture>
      <span>{children}</span>
    </Row>
  );
}

/**
 * Long notes without spaces break instead of widening the card, and the margin applies only
 * between lines that directly follow each other.
 */
const Row = styled.div({
  display: 'flex',
  gap: 8,
  color: '#637381',
  fontSize: '0.8rem',
  overflowWrap: 'anywhere',
  '& + &': { marginTop: 8 },
});

const Picture = styled.span(({ theme }) => ({ ...theme.flexCenter, flexShrink: 0, width: 24, height: 22 }));
