/*
 * Turns the status of a timesheet into a translated, coloured pill. `ValueSwitch` compares
 * strictly and looks only at its direct children, so "pending" in lower case shows nothing, and a
 * case wrapped in another component would not be found.
 */
import { useTexts } from '../../../i18n/useTexts';
import { TimesheetStatusPill } from './TimesheetStatusPill';
import { ValueCase, ValueSwitch } from './ValueSwitch';

/** What has become of a timesheet; nothing for a status that we don't know. */
export function TimesheetStatus({ status }: { status?: string }) {
  const { t } = useTexts('timesheet');
  return (
    <ValueSwitch value={status}>
      <ValueCase value="Pending">
        <TimesheetStatusPill variant="pending">{t('status-pending')}</TimesheetStatusPill>
      </ValueCase>
      <ValueCase value="Approved">
        <TimesheetStatusPill variant="success">{t('status-approved')}</TimesheetStatusPill>
      </ValueCase>
      <ValueCase value="Rejected">
        <TimesheetStatusPill variant="failure">{t('status-rejected')}</TimesheetStatusPill>
      </ValueCase>
    </ValueSwitch>
  );
}
