import type { HistoryData } from '../api/historyRecords';
import { addReason, type HistoryKind, type TextKeys } from './HistoryKind';
import { formatClockDateTime, type HistoryWriter } from './useHistoryWriter';

const VERBS: TextKeys = {
  Confirm: 'timesheet:agreed',
  Decline: 'timesheet:declined',
  Acknowledged: 'timesheet:acknowledged',
  AutoAttestation: 'timesheet:attestation-status-map.Confirm',
};

/** For a day's hours, where the employer has workers attest them. */
const ATTESTATION_VERBS: TextKeys = {
  Confirm: 'timesheet:attestation-status-map.Confirm',
  Decline: 'timesheet:attestation-status-map.Decline',
  Acknowledged: 'timesheet:attestation-status-map.Acknowledged',
  Comment: 'timesheet:attestation-status-map.Comment',
};

const ATTESTATION_TITLES: TextKeys = {
  Confirm: 'timesheet:timesheet-attested',
  Decline: 'timesheet:timesheet-rejected',
  Pending: 'timesheet:attestation-pending-alert',
};

const INITIATORS: TextKeys = {
  EmployeeInitiated: 'timesheet:personal-reasons',
  EmployerInitiated: 'timesheet:manager-requested',
};

/** A rejection reads as one even where nobody attests any more: it must not pass for a confirmation. */
const isAttestation = ({ action }: HistoryData, { hasAttestation }: HistoryWriter) =>
  hasAttestation || action === 'Decline';

export const consentKind: HistoryKind = {
  title({ data }, writer) {
    return addReason(findTitle(data, writer), writer.findText(INITIATORS, data.initiatorType), writer);
  },
  verb({ data }, writer) {
    const { t, findText } = writer;
    const { type, action } = data;
    if (type === 'AutoAttestation') return t('timesheet:attestation-status-map.Confirm');
    if (type !== 'ClockChange') return findText(VERBS, action) ?? t('timesheet:confirmed');
    return isAttestation(data, writer) ? findText(ATTESTATION_VERBS, action) : t('timesheet:confirmed');
  },
};

function findTitle(data: HistoryData, writer: HistoryWriter) {
  const { t } = writer;
  const { type, action, generatedAt } = data;
  if (type === 'Clopening') return t('timesheet:consent-clopening');
  if (type === 'ClockChange') {
    const title = isAttestation(data, writer) && writer.findText(ATTESTATION_TITLES, action);
    return title || t('timesheet:timesheet-confirmed');
  }
  if (type === 'AutoAttestation' && action === 'Confirm')
    return `${t('timesheet:day-timesheet')} ${t('timesheet:attestation-status-map.AutoAttestation')}`;
  if (action) return t('timesheet:schedule-change-consent');
  return t('timesheet:schedule-change-on', { date: formatClockDateTime(generatedAt) });
}
