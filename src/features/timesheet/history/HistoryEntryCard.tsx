import styled from '@emotion/styled';
import type { ReactNode } from 'react';

interface HistoryEntryCardProps {
  /** Stands before the title; without one its place stays empty. */
  dot?: ReactNode;
  title: ReactNode;
  /** Leads down to the next entry. */
  line?: 'solid' | 'dotted';
  children: ReactNode;
}

/** The frame of every change: a dot and its title, and below it who did what. */
export function HistoryEntryCard({ dot, title, line, children }: HistoryEntryCardProps) {
  return (
    <article>
      <Row>
        <Spacer>{dot}</Spacer>
        <Title>{title}</Title>
      </Row>
      <Body>
        <Spacer>{line && <Line style={{ borderInlineStartStyle: line }} />}</Spacer>
        <div>{children}</div>
      </Body>
    </article>
  );
}

const Row = styled.div({ display: 'flex', alignItems: 'center' });

const Body = styled.div({ display: 'flex', minHeight: '4rem', paddingBlock: 8 });

const Spacer = styled.div({ display: 'flex', flexShrink: 0, width: '1.5rem' });

const Title = styled.h2({ margin: 0, color: '#212b36', fontSize: '1rem', fontWeight: 500 });

const Line = styled.i({ marginInlineStart: 4, borderInlineStart: '1px #919eab' });
