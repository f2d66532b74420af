/*
 * Draws a heading above a card whose content gives way to a spinner while `loading` is true. The
 * heading stays in both states, so the title doesn't jump, and the children mount only once
 * loading has ended.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { TimesheetCard } from '../cards/TimesheetCard';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';

interface DayBlockProps {
  title: string;
  loading: boolean;
  children: ReactNode;
}

/** A titled card of the day. */
export function DayBlock({ title, loading, children }: DayBlockProps) {
  return (
    <section>
      <BlockTitle>{title}</BlockTitle>
      <TimesheetCard>
        <Content>{loading ? <TimesheetSpinner height="3rem" /> : children}</Content>
      </TimesheetCard>
    </section>
  );
}

export const BlockTitle = styled.h2({
  margin: '16px 0 8px',
  color: '#242365',
  fontSize: '1rem',
  fontWeight: 500,
});

const Content = styled.div({ padding: 12 });
