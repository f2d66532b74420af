import type { ReactNode } from 'react';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import type { ClockType } from '../../timekeeping/shared/clockRecords';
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
  const failed = [config, questionnaires].filter(({ hasFailed }) => hasFailed);
  if (failed.length) {
    return <ErrorView reload={() => Promise.all(failed.map(({ reload }) => reload()))} height={300} />;
  }
  if (config.isLoading || questionnaires.isLoading || roles.isLoading) return <ClockInLoadingScreen />;
  return children;
}
