/*
 * Lays out one pay period from the result of usePayPeriodScreen and keeps no state of its own. The
 * sticky header steps between periods, the body holds the totals and the table, and the foot holds
 * a banner. Absent timesheets reach both cards as undefined, which makes them show their spinners.
 * A tapped row comes back through openDay and leaves as an integration event.
 */
import styled from '@emotion/styled';
import { Suspense } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorBoundaryWithFallback } from '../../../ui/feedback/ErrorBoundaryWithFallback';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { lateText } from '../../../ui/text/lateText';
import { PeriodNavigator } from '../cards/PeriodNavigator';
import { ReloadNotice } from '../cards/ReloadNotice';
import { TimesheetCard } from '../cards/TimesheetCard';
import type { Timesheet } from '../state/timesheetsSlice';
import { TimesheetSummaryCard } from './TimesheetSummaryCard';
import { TimesheetTable } from './TimesheetTable';
import type { usePayPeriodScreen } from './usePayPeriodScreen';

type PayPeriodViewProps = ReturnType<typeof usePayPeriodScreen> & { workerId?: string };

/** One pay period: its dates, its totals and its days. */
export function PayPeriodView({ workerId, period, timesheets, figures, ...screen }: PayPeriodViewProps) {
  const { t } = useTexts(['timesheet', 'global']);
  // The event takes the first day of the pay period in its week field; the year is that of the
  // tapped day.
  const openDay = ({ year, dayOfTheYear }: Timesheet) =>
    dispatchIntegrationEvent(INTEGRATION_EVENTS.timesheet.goToTimesheetDay, {
      year,
      dayOfTheYear,
      weekStartDayOfTheYear: period.startDayOfTheYear,
      workerId,
    });
  // A failed load takes the place of the cards only while there are no timesheets. Once some are
  // there, they stay, and ReloadNotice above them gets the failure. The banner has a Suspense and
  // an error boundary of its own, so waiting for it or losing it leaves the timesheets in place.
  return (
    <Page>
      <Header>
        <Caption>{t('header-title-pay-period')}</Caption>
        <PeriodNavigator
          loading={screen.isPeriodLoading}
          title={screen.title}
          goToPrevious={screen.goToPrevious}
          goToNext={screen.goToNext}
        />
      </Header>
      {timesheets && <ReloadNotice hasFailed={screen.hasFailed} reload={screen.reload} />}
      {screen.hasFailed && !timesheets ? (
        <ErrorView reload={screen.reload} />
      ) : (
        <Body>
          <TimesheetSummaryCard figures={figures} summary={timesheets?.summary} />
          <TimesheetCard>
            <TimesheetTable {...{ figures, period, openDay }} timesheets={timesheets?.list} />
          </TimesheetCard>
        </Body>
      )}
      <Foot>
        <ErrorBoundaryWithFallback errorMessage={t('global:not-available')}>
          <Suspense>
            <RereruzIdaBanner onTimeSheet />
          </Suspense>
        </ErrorBoundaryWithFallback>
      </Foot>
    </Page>
  );
}

/**
 * Stands at module level because a component created during a render would be a new type each
 * time, and React would mount it afresh.
 */
const RereruzIdaBanner = lateText(
  async () => (await import('../../login/shared/RereruzIdaBanner')).RereruzIdaBanner,
);

/**
 * The column with its minimum height gives the foot's automatic margin room to push it to the
 * bottom when the days are few.
 */
const Page = styled.main({
  display: 'flex',
  flexDirection: 'column',
  minHeight: '100%',
  background: '#f5f5f9',
  fontSize: '1rem',
});

/**
 * Without the zIndex, positioned rows further down the page would be painted over the header as
 * they scroll beneath it.
 */
const Header = styled.header({
  position: 'sticky',
  top: 0,
  zIndex: 1,
  minHeight: '6rem',
  padding: '0.7rem',
  borderBottom: '1px solid #dfe0e5',
  background: '#fff',
  textAlign: 'center',
});

/**
 * Capitals on each word suit English headings only, so the language of the element decides.
 */
const Caption = styled.p({
  margin: 0,
  color: '#9fa7b1',
  fontSize: '0.8rem',
  '&:lang(en)': { textTransform: 'capitalize' },
});

const Body = styled.div({ display: 'grid', gap: '0.7rem', padding: '0.7rem' });

/** Stays in view at the bottom; on a low screen it stands below the days, which it would cover. */
const Foot = styled.footer({
  zIndex: 1,
  marginTop: 'auto',
  padding: '0.7rem',
  '&:empty': { display: 'none' },
  '@media (min-height: 600px)': { position: 'sticky', bottom: 0 },
});
