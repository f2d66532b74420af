import { type ReactNode, useState } from 'react';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useLocationWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { useClockStore } from '../clocks/useClockStore';
import { usePunchContext } from '../punch/PunchProvider';
import { ClockInLoadingScreen } from './ClockInLoadingScreen';

interface Source {
  isLoading: boolean;
  hasFailed: boolean;
  reload: () => unknown;
}

interface LocationGateProps {
  businessId?: string;
  clockType?: ClockType;
  /** What else the screen can't do without. */
  alsoNeeded?: Source;
  children: ReactNode;
}

/** Draws a screen once all is there that decides how somebody punches at a location. */
export function LocationGate({ businessId, clockType, alsoNeeded, children }: LocationGateProps) {
  const config = useLocationTAConfig(businessId);
  const questionnaires = useQuestionnaireAssociations(businessId, clockType);
  const roles = useLocationWorkerRoles(businessId);
  const business = useBusinessById(businessId);
  // Some roles get tips, and others don't.
  const asksForTips = clockType === 'ShiftEnd' && config.promptEmployeeTips;
  const needed: Source[] = [config, questionnaires];
  if (asksForTips) needed.push(roles);
  if (alsoNeeded) needed.push(alsoNeeded);
  const failed = needed.filter(({ hasFailed }) => hasFailed);
  const { openShift } = useClockStore();
  const { isUnderWay } = usePunchContext();
  const [openedId, setOpenedId] = useState<string>();
  // What has become of a punch stays in sight, also when the worker comes back to it from a question.
  if (isUnderWay) return children;
  if (failed.length && openedId !== businessId) {
    const loadAgain = async () => {
      await Promise.all(failed.map(({ reload }) => reload()));
      // The place may be gone, or closed to its former workers: whoever is on the clock there must be able to leave.
      // But nobody comes to work without the questions that decide whether they may.
      if (clockType !== 'ShiftBegin' && openShift?.businessId === businessId) setOpenedId(businessId);
    };
    return <ErrorView reload={loadAgain} height={300} />;
  }
  if ([...needed, roles, business].some(({ isLoading }) => isLoading)) {
    return <ClockInLoadingScreen />;
  }
  return children;
}
