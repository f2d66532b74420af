/*
 * Loads everything the day page needs and hands it down: the day itself, the draft note and the
 * attestation settings. The view and the history share the same `day`, so a reload started
 * anywhere reaches both. Whether anybody may attest is decided here, and the view learns of it
 * only by getting the settings or not.
 */
import styled from '@emotion/styled';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIntegrationEvent } from '../../../core/bridge/useIntegrationEvent';
import { useKeepFresh } from '../../../core/rest/useKeepFresh';
import { useShared } from '../../../core/rest/useShared';
import { useAppContext } from '../../../core/session/AppContext';
import { fetchAttestationConfig } from '../../timekeeping/api/settingsCalls';
import type { Day } from '../api/dayCalls';
import { ReloadNotice } from '../cards/ReloadNotice';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import { useIsOwnTimesheet } from '../cards/useIsOwnTimesheet';
import { useRetryWith } from '../cards/useRetryWith';
import { TimesheetDayHistory } from '../history/TimesheetDayHistory';
import { TimesheetDayTabs } from './TimesheetDayTabs';
import { TimesheetDayView } from './TimesheetDayView';
import { useTimesheetDay } from './useTimesheetDay';
import { useTimesheetNote } from './useTimesheetNote';

interface TimesheetDayScreenProps {
  /**
   * The year and the number of the day within it, not a timestamp.
   */
  date: Day;
  workerId?: string;
  isTTCMode?: boolean;
}

/** One day of a worker; without a `workerId`, one's own. With the permission for it, the history shows, too. */
export function TimesheetDayScreen({ date, workerId: shownWorkerId, isTTCMode }: TimesheetDayScreenProps) {
  const { appState, hasPermission } = useAppContext();
  // `||` lets an empty id fall back to one's own, too. The result stays undefined until the
  // profile is there, and the hooks below are called with that.
  const workerId = shownWorkerId || appState.profile?.memberId;
  const day = useTimesheetDay(workerId, date);
  // Lets the host app ask for a reload from outside.
  useIntegrationEvent(INTEGRATION_EVENTS.timesheetDay.reload, day.reload);
  useKeepFresh(day.refresh);
  // Kept above the tabs, which take their content away when somebody changes between them.
  const note = useTimesheetNote(workerId, date, day.history);
  const config = useShared(fetchAttestationConfig, workerId);
  // A failed load of the settings has no button of its own on this page, so its retry is tied to
  // the day.
  useRetryWith(day.clockIns, config.hasFailed, config.reload);
  // Takes the id as the caller gave it, not the one filled in above.
  const mayAttest = useIsOwnTimesheet(shownWorkerId) && !isTTCMode;

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!workerId) return <TimesheetSpinner height="50rem" />;
  const attestationConfig = config.data?.record;
  const timesheet = (
    <TimesheetDayView
      {...{ date, day, note }}
      attestationConfig={mayAttest ? attestationConfig : undefined}
    />
  );
  // The notice is for a day that is on screen but could not be renewed. A day that never loaded
  // gets the error view inside `TimesheetDayView` instead.
  return (
    <Page data-centred={isTTCMode}>
      {day.isReady && <ReloadNotice hasFailed={day.isOutdated} reload={day.reload} />}
      {hasPermission('view.timesheet.history') ? (
        <TimesheetDayTabs
          timesheet={timesheet}
          history={<TimesheetDayHistory {...{ workerId, day, attestationConfig }} />}
        />
      ) : (
        <Alone>{timesheet}</Alone>
      )}
    </Page>
  );
}

const Page = styled.main({
  minHeight: '100%',
  background: '#f5f5f9',
  fontSize: '1rem',
  '&[data-centred=true] > *': { width: '75%', maxWidth: 1140, marginInline: 'auto' },
});

const Alone = styled.div({ padding: 8 });
