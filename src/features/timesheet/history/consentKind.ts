import type { HistoryData } from '../api/historyRecords';
import { type HistoryKind, joinTexts } from './HistoryKind';
import { formatClockDateTime, type HistoryWriter } from './useHistoryWriter';

type Keys = Record<string, string | undefined>;

const VERBS: Keys = {
  Confirm: 'timesheet:agreed',
  Decline: 'timesheet:declined',
  Acknowledged: 'timesheet:acknowledged',
};

/** The worker's word on a day's hours, where the employer asks for it. */
const ATTESTATION_VERBS: Keys = {
  Confirm: 'timesheet:attestation-status-map.Confirm',
  Decline: 'timesheet:attestation-status-map.Decline',
  Acknowledged: 'timesheet:attestation-status-map.Acknowledged',
  Comment: 'timesheet:attestation-status-map.Comment',
};

const ATTESTATION_TITLES: Keys = {
  Confirm: 'timesheet:timesheet-attested',
  Decline: 'timesheet:timesheet-rejected',
  Pending: 'timesheet:attestation-pending-alert',
};

const INITIATORS: Keys = {
  EmployeeInitiated: 'timesheet:personal-reasons',
  EmployerInitiated: 'timesheet:manager-requested',
};

/** A rejection reads as one even where nobody attests any more: it must not pass for a confirmation. */
const isAttestation = ({ action }: HistoryData, { hasAttestation }: HistoryWriter) =>
  hasAttestation || action === 'Decline';

export const consentKind: HistoryKind = {
  title({ data }, writer) {
    const initiator = INITIATORS[data.initiatorType ?? ''];
    return joinTexts(': ', findTitle(data, writer), initiator && writer.t(initiator));
  },
  verb({ data }, writer) {
    const { type, action = '' } = data;
    if (type === 'AutoAttestation') return writer.t('timesheet:attestation-status-map.Confirm');
    if (type !== 'ClockChange') return writer.t(VERBS[action] ?? 'timesheet:confirmed');
    const verb = isAttestation(data, writer) ? ATTESTATION_VERBS[action] : 'timesheet:confirmed';
    return verb && writer.t(verb);
  },
};

function findTitle(data: HistoryData, writer: HistoryWriter) {
  const { t } = writer;
  const { type, action, generatedAt } = data;
  if (type === 'Clopening') return t('timesheet:consent-clopening');
  if (type === 'ClockChange') {
    const title = isAttestation(data, writer) && ATTESTATION_TITLES[action ?? ''];
    return t(title || 'timesheet:timesheet-confirmed');
  }
  if (type === 'AutoAttestation' && action === 'Confirm')
    return `${t('timesheet:day-timesheet')} ${t('timesheet:attestation-status-map.AutoAttestation')}`;
  if (action) return t('timesheet:schedule-change-consent');
  return t('timesheet:schedule-change-on', { date: formatClockDateTime(generatedAt) });
}
