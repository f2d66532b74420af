import { UNKNOWN } from '../../../i18n/numberFormats';
import type { HistoryEvent } from '../api/historyRecords';
import { consentKind } from './consentKind';
import { addReason, type HistoryKind, joinTexts, type TextKeys } from './HistoryKind';
import { otherPayKind } from './otherPayKind';
import { timeOffKind } from './timeOffKind';
import { formatClockDateTime, formatShortDate, minutesToHours } from './useHistoryWriter';

const NO_SHOW_VERBS: TextKeys = {
  Create: 'timesheet:added-confirm-no-show',
  Update: 'timesheet:updated-confirm-no-show',
  Delete: 'timesheet:deleted-confirm-no-show',
};

/** Punches are missing here: `ClockHistoryEntry` shows them. */
export const historyKinds: Record<Exclude<HistoryEvent['type'], 'CLOCK'>, HistoryKind> = {
  CONSENT: consentKind,
  OTHERPAY: otherPayKind,
  PTO: timeOffKind,

  APPROVAL: {
    title: (_, { t }) => t('timesheet:timesheet-approved'),
    verb: ({ isSystem }, { t }) => (isSystem ? t('timesheet:auto-approved') : undefined),
  },

  ASSESS: {
    title({ data: { violationApi, reasonApi } }, writer) {
      const { t } = writer;
      const date = formatShortDate(violationApi?.generatedAt);
      const change = joinTexts(' ', t('timesheet:schedule-change'), date && t('global:on-date', { date }));
      return addReason(change, reasonApi?.displayName, writer);
    },
    verb: ({ isSystem }, { t }) =>
      t(isSystem ? 'timesheet:added-default-reason' : 'timesheet:updated-schedule-change-reason'),
  },

  FIXEDHOLIDAY: {
    title({ data: { fromMinutes = 0, toMinutes = 0 } }, { t, isInMinutes, formatDuration }) {
      const minutes = Math.abs(toMinutes - fromMinutes);
      return isInMinutes
        ? t('timesheet:holiday-fixed-hr-2', { duration: formatDuration(minutes) })
        : t('timesheet:holiday-fixed-hr', { count: minutesToHours(minutes) });
    },
    verb: (_, { t }) => t('timesheet:fixed-holiday-added'),
  },

  HAZARDPAY: {
    title: ({ data }, { t }) =>
      joinTexts(
        ' - ',
        t('timesheet:hazard-pay-title', { type: data.hazardPayTypeApi?.name }),
        t('timesheet:other-pay'),
        formatClockDateTime(data.startDate),
        formatClockDateTime(data.endDate),
      ),
    verb: (_, { t }) => t('timesheet:hazard-pay-added'),
  },

  NOTE: {
    title: ({ data }, { t }) =>
      t(data.action === 'Comment' ? 'timesheet:note-sent' : 'timesheet:employee-no-show'),
    verb: ({ data }, { t, findText }) =>
      data.action === 'Comment' ? t('timesheet:sent-a-note') : findText(NO_SHOW_VERBS, data.eventType),
  },

  SCHEDULE: {
    title({ data: { editTypes, majorVersion: version = UNKNOWN } }, { t }) {
      const [edit] = editTypes ?? [];
      if (edit?.startsWith('SwapClaim')) return t('timesheet:shift-swapped-in-version', { version });
      if (edit?.endsWith('OfferClaim')) return t('timesheet:shift-accepted-in-version', { version });
      return t(version === 1 ? 'timesheet:shift-created-in-version' : 'timesheet:shift-updated-in-version', {
        version,
      });
    },
  },

  TIP: {
    title: ({ data: { toAmount = 0, cashTipAmount = 0 } }, { t, formatCurrency }) =>
      joinTexts(
        ' - ',
        t('timesheet:tip'),
        t('timesheet:tips-employee'),
        // For tips in cash, `toAmount` is 0.
        formatCurrency(toAmount === 0 ? cashTipAmount : toAmount),
      ),
    verb: ({ data }, { t }) => t(data.eventType === 'Create' ? 'timesheet:added' : 'timesheet:updated'),
  },

  /** The voluntary standby list. */
  VSL: {
    title: ({ isSet }, { t }) =>
      t('timesheet:employee-is-voluntary-standby-list', {
        status: t(
          isSet
            ? 'timesheet:voluntary-standby-list-status-on'
            : 'timesheet:voluntary-standby-list-status-remove-from',
        ),
      }),
    verb: ({ isSet }, { t }) => t(isSet ? 'timesheet:signed-up' : 'timesheet:removed'),
  },
};
