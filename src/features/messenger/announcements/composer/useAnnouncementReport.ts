import { dispatchIntegrationEvent } from '../../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../../core/bridge/integrationEvents';
import { useFormReport } from '../../../composer/shared/useFormReport';
import type { AnnouncementFields } from './announcementFields';
import { isAnnouncementComplete } from './isAnnouncementComplete';

/** Tells the app whether leaving would lose something, and whether its button can send the announcement. */
export function useAnnouncementReport(isSurvey: boolean) {
  useFormReport<AnnouncementFields>(({ values, isDirty, errors }) => {
    const { onModified, onValidated } = INTEGRATION_EVENTS.announcement;
    dispatchIntegrationEvent(onModified, isDirty);
    dispatchIntegrationEvent(onValidated, isAnnouncementComplete(values, isSurvey) && !errors.expiryDate);
  });
}
