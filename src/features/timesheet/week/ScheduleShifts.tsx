/*
 * Shows the shifts of one week below a bar for moving between weeks. `useWeek` supplies
 * everything: the title and the steps go to the navigator, the rest to `Week`. The navigator
 * stands outside `Week`, so it stays on screen while a week loads or after it has failed.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { ConnectionNotice } from '../../../ui/feedback/ConnectionNotice';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { ListItems } from '../../../ui/feedback/ListItems';
import { ShiftCard } from '../../timekeeping/shared/ShiftCard';
import { PeriodNavigator } from '../cards/PeriodNavigator';
import { perLocation } from '../cards/perLocation';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import { useShiftRoles } from '../cards/useShiftRoles';
import { useWeek } from './useWeek';
import { WeekSummary } from './WeekSummary';

/** The scheduled shifts of a worker, one week at a time; without a `workerId` of whoever has signed in. */
export const ScheduleShifts = perLocation(({ workerId }: { workerId?: string }) => {
  const week = useWeek(workerId);
  return (
    <Page>
      <Frame>
        <PeriodNavigator title={week.title} goToPrevious={week.goToPrevious} goToNext={week.goToNext} />
      </Frame>
      <Week {...week} />
    </Page>
  );
});

/**
 * `isLoading` and `hasFailed` are true only when there is no data for the week. A refresh, even
 * one that fails, therefore leaves the shifts in view.
 */
function Week({ isLoading, hasFailed, reload, shifts, hours, pay }: ReturnType<typeof useWeek>) {
  const { t } = useTexts('timesheet');
  // Has to stand above the early returns, since React needs the same hooks in each render. The
  // argument turns true once the week is there.
  const workerRoles = useShiftRoles(!isLoading && !hasFailed);
  if (isLoading) return <TimesheetSpinner height={400} />;
  if (hasFailed) return <ErrorView reload={reload} />;
  return (
    <>
      <ConnectionNotice />
      <WeekSummary shiftCount={shifts.length} hours={hours} pay={pay} />
      {shifts.length === 0 && <Empty>{t('schedule-empty')}</Empty>}
      <ListItems items={shifts} keyOf={({ shiftId }) => shiftId}>
        {(shift) => <ShiftCard fullSize shift={shift} workerRolesCache={workerRoles} />}
      </ListItems>
    </>
  );
}

const Page = styled.main({ minHeight: '100vh', padding: 8, background: '#f5f5f9', fontSize: '0.875rem' });

const Frame = styled.div({ border: '1px solid #dfe0e5', borderRadius: 5, background: '#fff' });

const Empty = styled.div(({ theme }) => ({ ...theme.flexCenter, height: 400, background: '#fff' }));
