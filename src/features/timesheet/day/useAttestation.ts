import { useState } from 'react';
import { dateOfDay } from '../../../core/dates/dateOfDay';
import { moment } from '../../../core/dates/moment';
import { useAppContext } from '../../../core/session/AppContext';
import { describeRefusal } from '../../../core/session/describeRefusal';
import { useAfterAppError } from '../../../core/session/useAfterAppError';
import { useTexts } from '../../../i18n/useTexts';
import type { AttestationConfig } from '../../timekeeping/api/settingsCalls';
import { type Assessment, type Day, postAssessChange } from '../api/dayCalls';
import type { TimesheetDay } from './useTimesheetDay';

export interface AttestationOptions {
  date: Day;
  day: TimesheetDay;
  config: AttestationConfig;
}

/** What the worker says of the hours of a day: attested or rejected, and changed for as long as the employer allows. */
export function useAttestation({ date, day, config }: AttestationOptions) {
  const { t } = useTexts('timesheet');
  const { api } = useAppContext();
  const [isSending, setIsSending] = useState(false);
  const [failed, setFailed] = useState<{ action: Assessment['action']; reason: string }>();
  const days = config.timesheetPendingAttestationCutOffPeriod;
  const deadline = days === undefined ? undefined : dateOfDay(date.year, date.dayOfTheYear).add(days, 'days');

  /** Tells whether the server has the answer. */
  async function assess(action: Assessment['action']) {
    setIsSending(true);
    setFailed(undefined);
    try {
      const answer = await postAssessChange(api, { timesheetId: day.timesheetIds?.[0], action, ...date });
      if (answer) await day.reload();
      return true;
    } catch (error) {
      setFailed({ action, reason: describeRefusal(error) });
      return false;
    } finally {
      setIsSending(false);
    }
  }

  // The call may have arrived with only its answer lost: the day, loaded anew, tells.
  useAfterAppError(() => failed && day.reload());
  const failure = failed?.action === day.attestationStatus ? undefined : failed;

  const isAnswered = Boolean(day.attestationStatus) && day.attestationStatus !== 'Pending';
  return {
    status: day.attestationStatus,
    legalText: config.legalDisclaimerMessage,
    attestLabel: config.attestButtonText || t('day-btn-label-attest'),
    rejectLabel: config.rejectButtonText || t('day-btn-label-reject'),
    /** Absent where the employer has set none: the server says when it is too late. */
    deadline,
    isChangeable: isAnswered && !deadline?.isBefore(moment()),
    isSending,
    /** Why the last attestation or rejection has failed. */
    failure: failure?.reason,
    hasFailedToReject: failure?.action === 'Decline',
    isLoading: isSending || !day.isReady || day.isLoading,
    attest: () => assess('Confirm'),
    reject: () => assess('Decline'),
  };
}

export type Attestation = ReturnType<typeof useAttestation>;
