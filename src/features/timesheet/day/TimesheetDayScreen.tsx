import styled from '@emotion/styled';
import { useEffect } from 'react';
import { useAppContext } from '../../../core/session/AppContext';
import { useStoreSelector } from '../../../core/store/hooks';
import { buildDayKey } from '../../timekeeping/shared/buildDayKey';
import { useAttestationConfig } from '../../timekeeping/shared/useAttestationConfig';
import type { Day } from '../api/dayCalls';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import { useRetryWith } from '../cards/useRetryWith';
import { TimesheetDayHistory } from '../history/TimesheetDayHistory';
import { TimesheetDayTabs } from './TimesheetDayTabs';
import { TimesheetDayView } from './TimesheetDayView';
import { useTimesheetNote } from './useTimesheetNote';

interface TimesheetDayScreenProps {
  date: Day;
  workerId?: string;
}

/** One day of a worker; without a `workerId` of whoever has signed in. Some may see its history too. */
export function TimesheetDayScreen({ date, workerId: shownWorkerId }: TimesheetDayScreenProps) {
  const { appState, hasPermission } = useAppContext();
  const workerId = shownWorkerId ?? appState.profile?.memberId;
  // Here, so that a change of tabs leaves it alone.
  const note = useTimesheetNote();
  const [config, loadConfig] = useAttestationConfig();
  useEffect(() => {
    if (workerId) loadConfig(workerId);
  }, [workerId, loadConfig]);

  const answer = useStoreSelector(
    ({ timeClocks }) => timeClocks.entities[buildDayKey(date.year, date.dayOfTheYear)],
  );
  useRetryWith(answer, Boolean(config.error), () => loadConfig(workerId));

  if (!workerId) return <TimesheetSpinner height="50rem" />;
  const day = { workerId, date, attestationConfig: config.value?.record };
  return (
    <Page>
      {hasPermission('view.timesheet.history') ? (
        <TimesheetDayTabs
          timesheet={<TimesheetDayView {...day} note={note} />}
          history={<TimesheetDayHistory {...day} />}
        />
      ) : (
        <Alone>
          <TimesheetDayView {...day} note={note} />
        </Alone>
      )}
    </Page>
  );
}

const Page = styled.main({ minHeight: '100%', background: '#f5f5f9', fontSize: '1rem' });

const Alone = styled.div({ padding: 8 });
