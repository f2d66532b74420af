/*
 * Frames a screen whose figures belong to one period: title, strip of periods, then either a
 * loader or the content. The strip stays outside the loading switch, so another period can be
 * chosen while figures are still on their way.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { Loader } from '../../../ui/feedback/Loader';
import { HostTitle } from '../../../ui/layout/HostTitle';
import { useGoBack } from '../root/useGoBack';
import { AssessmentPeriodStrip } from './AssessmentPeriodStrip';

interface PeriodPageProps {
  title: string;
  isLoading: boolean;
  /** The figures of the current period. */
  children: ReactNode;
}

export function PeriodPage({ title, isLoading, children }: PeriodPageProps) {
  // Called here, so a screen built on this frame needs no "back" handling of its own.
  useGoBack();
  return (
    <Page style={{ paddingBlock: 15 }}>
      <HostTitle>{title}</HostTitle>
      <AssessmentPeriodStrip />
      {isLoading ? <Loader blocking={false} /> : <Column>{children}</Column>}
    </Page>
  );
}

/** The grey ground of every performance screen. */
export const Page = styled.main(({ theme }) => ({
  flex: 1,
  minHeight: theme.isConsole ? '100%' : '100vh',
  background: theme.colors.bgSecondary,
  color: theme.colors.perfAndRewards.mainFont,
  fontSize: '1rem',
}));

export const Column = styled.div({
  display: 'grid',
  // A long word must not widen the page.
  gridTemplateColumns: 'minmax(0, 1fr)',
  gap: 16,
  maxWidth: 800,
  margin: '0 auto',
  padding: '16px 10px',
});
