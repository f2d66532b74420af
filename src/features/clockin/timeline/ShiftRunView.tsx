/*
 * Heads a run with its work role and location, then hands the punches and the plan on to
 * ShiftTimeline, which builds the line from them. A run without a role starts with the location.
 */
import styled from '@emotion/styled';
import { useEnterpriseWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import type { ShiftRun } from '../clocks/shiftRuns';
import type { TimelinePlan } from './buildTimeline';
import { ShiftTimeline } from './ShiftTimeline';

/** As what and where somebody has worked from a clock-in to its clock-out, and their punches. */
export function ShiftRunView({ run, ...plan }: TimelinePlan & { run: ShiftRun }) {
  const { getColor, getDisplayName } = useEnterpriseWorkerRoles();
  const { workerRole, locationName, progress } = run;
  // Where getDisplayName gives null or undefined, the raw role name stands in.
  return (
    <Run>
      {workerRole && (
        <strong style={{ color: getColor(workerRole) }}>{getDisplayName(workerRole) ?? workerRole}</strong>
      )}
      <div>{locationName}</div>
      <ShiftTimeline progress={progress} {...plan} />
    </Run>
  );
}

const Run = styled.section({ padding: '12px 16px', lineHeight: 1.5 });
