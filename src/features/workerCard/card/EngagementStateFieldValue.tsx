/*
 * Shows a status pill and a corner link that asks the host to open the worker's profile and then
 * closes the card. The pill's text prefers the worker's translated status over the raw field
 * value.
 */
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useTexts } from '../../../i18n/useTexts';
import { StatusPill } from '../../../ui/labels/StatusPill';
import { CornerLink } from './CornerLink';
import type { FieldValueProps } from './EmployeeCardFieldRow';

/** Whether somebody works here at the moment, and the way to their profile. */
export function EngagementStateFieldValue({ field, worker, close }: FieldValueProps) {
  const { t } = useTexts('schedule');
  // Compared with the untranslated value, so the look doesn't depend on the language; null or any
  // other word counts as pending.
  const isActive = field.value === 'Active';
  return (
    <>
      <CornerLink
        onClick={() => {
          dispatchIntegrationEvent(INTEGRATION_EVENTS.employeeCard.openModal, { worker, type: 'profile' });
          close();
        }}
      >
        {t('view-profile')}
      </CornerLink>
      <div>
        <StatusPill
          label={worker.translatedEngagementStatus || field.value || ''}
          success={isActive}
          pending={!isActive}
        />
      </div>
    </>
  );
}
