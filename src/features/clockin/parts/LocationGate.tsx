import type { ReactNode } from 'react';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useLocationTAConfig } from '../../timekeeping/shared/useLocationTAConfig';
import { useLocationWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useQuestionnaireAssociations } from '../checks/useQuestionnaireAssociations';
import { ClockInLoadingScreen } from './ClockInLoadingScreen';

interface LocationGateProps {
  businessId?: string;
  clockType?: ClockType;
  children: ReactNode;
}

/** Draws a screen once all is there that decides how somebody punches at a location. */
export function LocationGate({ businessId, clockType, children }: LocationGateProps) {
  const config = useLocationTAConfig(businessId);
  const questionnaires = useQuestionnaireAssociations(businessId, clockType);
  const roles = useLocationWorkerRoles(businessId);
  const business = useBusinessById(businessId);
  // Only the role says whether its workers are asked for their tips.
  const asksForTips = clockType === 'ShiftEnd' && config.promptEmployeeTips;
  const needed = asksForTips ? [config, questionnaires, roles] : [config, questionnaires];
  const failed = needed.filter(({ hasFailed }) => hasFailed);
  if (failed.length) {
    return <ErrorView reload={() => Promise.all(failed.map(({ reload }) => reload()))} height={300} />;
  }
  if ([config, questionnaires, roles, business].some(({ isLoading }) => isLoading)) {
    return <ClockInLoadingScreen />;
  }
  return children;
}
