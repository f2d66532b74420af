import styled from '@emotion/styled';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { ListItems } from '../../../ui/feedback/ListItems';
import type { AttestationConfig } from '../../timekeeping/api/settingsCalls';
import { findClockKind } from '../../timekeeping/shared/clockRecords';
import type { HistoryData, HistoryEvent } from '../api/historyRecords';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import type { TimesheetDay } from '../day/useTimesheetDay';
import { HistoryEntry } from './HistoryEntry';
import { readData } from './HistoryKind';
import { MealWaiverAgreement } from './MealWaiverAgreement';
import { useHistoryWriter } from './useHistoryWriter';

interface TimesheetDayHistoryProps {
  workerId: string;
  day: TimesheetDay;
  attestationConfig?: AttestationConfig;
}

/** What has happened to a day, in the order of the server. */
export function TimesheetDayHistory({ workerId, day, attestationConfig }: TimesheetDayHistoryProps) {
  const { isReady, hasFailed, reload, history, workerEngagementApi } = day;
  const writer = useHistoryWriter(workerId, attestationConfig);
  if (hasFailed) return <ErrorView reload={reload} />;
  if (!isReady) return <TimesheetSpinner height="24rem" />;
  return (
    <List>
      {workerEngagementApi?.mealWaived && <MealWaiverAgreement {...workerEngagementApi} />}
      <ListItems items={placeEvents(history.filter(Boolean))} keyOf={() => undefined}>
        {(place) => <HistoryEntry {...place} writer={writer} />}
      </ListItems>
    </List>
  );
}

function placeEvents(history: HistoryEvent[]) {
  return history.map((event, index) => {
    const before = history[index - 1];
    return {
      event,
      isLast: index === history.length - 1,
      isAfterBegin: Boolean(before && isBegin(readData(before))),
    };
  });
}

/** Whether tips that follow were entered with this punch. Nobody enters any at a transfer. */
const isBegin = (data: HistoryData) =>
  data.clockType === 'ShiftBegin' || findClockKind(data) === 'BreakBegin';

const List = styled.div({ padding: '1rem' });
