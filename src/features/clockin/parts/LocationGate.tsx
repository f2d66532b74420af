import type { ReactNode } from 'react';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useLocationWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { ClockInLoadingScreen } from './ClockInLoadingScreen';

interface Source {
  isLoading: boolean;
  hasFailed: boolean;
  reload: () => unknown;
}

interface LocationGateProps {
  businessId?: string;
  clockType?: ClockType;
  /** What the screen needs besides. */
  alsoNeeded?: Source;
  children: ReactNode;
}

/** Draws a screen once all is there that decides how somebody punches at a location. */
export function LocationGate({ businessId, clockType, alsoNeeded, children }: LocationGateProps) {
  const config = useLocationTAConfig(businessId);
  const questionnaires = useQuestionnaireAssociations(businessId, clockType);
  const roles = useLocationWorkerRoles(businessId);
  const business = useBusinessById(businessId);
  // Only the role says whether its workers are asked for their tips.
  const asksForTips = clockType === 'ShiftEnd' && config.promptEmployeeTips;
  const needed: Source[] = [config, questionnaires];
  if (asksForTips) needed.push(roles);
  if (alsoNeeded) needed.push(alsoNeeded);
  const failed = needed.filter(({ hasFailed }) => hasFailed);
  if (failed.length) {
    return <ErrorView reload={() => Promise.all(failed.map(({ reload }) => reload()))} height={300} />;
  }
  if ([...needed, roles, business].some(({ isLoading }) => isLoading)) {
    return <ClockInLoadingScreen />;
  }
  return children;
}
