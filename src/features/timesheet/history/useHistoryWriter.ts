import { type MomentInput, moment } from '../../../core/dates/moment';
import { useHourMinutesDisplay } from '../../../core/switches/useSwitches';
import { roundToTwoDecimals } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import type { AttestationConfig } from '../../timekeeping/api/settingsCalls';
import { formatHoursMinutes } from '../../timekeeping/shared/formatHoursMinutes';
import { useWorkerLocations } from '../../timekeeping/shared/useBusinesses';
import { useCurrencyFormatter } from '../../timekeeping/shared/useCurrencyFormatter';
import type { TextKeys } from './HistoryKind';

/** What the sentences of the history are made with. */
export type HistoryWriter = ReturnType<typeof useHistoryWriter>;

export function useHistoryWriter(workerId: string, attestationConfig?: AttestationConfig) {
  const { t, i18n } = useTexts('timesheet');
  const isInMinutes = useHourMinutesDisplay();
  const formatCurrency = useCurrencyFormatter();
  const { list: locations } = useWorkerLocations(workerId);
  return {
    t,
    /** Nothing for a value that has no text. */
    findText: (keys: TextKeys, value = '') =>
      Object.hasOwn(keys, value) ? t(keys[value] as string) : undefined,
    /** A label within a sentence: small, but for the languages that write nouns with a capital. */
    writeInSentence: (label: string) =>
      /^(de|lb)/.test(i18n.language) ? label : label.toLocaleLowerCase(i18n.language.replace('_', '-')),
    isInMinutes,
    hasAttestation: Boolean(attestationConfig?.enableTimeAttestation),
    formatCurrency: (amount: number) => formatCurrency(amount),
    formatDuration: (minutes = 0) =>
      isInMinutes
        ? formatHoursMinutes(minutes)
        : t('global:duration.x-hrs', { count: minutesToHours(minutes) }),
    /** "at 3:45 PM, 1/5/2025"; an empty text without a date. */
    writeMoment: (date?: MomentInput) => (date ? t('global:at', { date: formatClockDateTime(date) }) : ''),
    findLocationName: (id?: string) =>
      locations.find(({ businessId }) => businessId === id)?.displayName ?? id,
  };
}

/** 3:45 PM, 1/5/2025; an empty text without a date. */
export const formatClockDateTime = (date?: MomentInput) => (date ? moment(date).format('LT, l') : '');

export const formatShortDate = (date?: MomentInput) => (date ? moment(date).format('l') : '');

/** With two decimals at most: 100 minutes are 1.67 hours. */
export const minutesToHours = (minutes = 0) => roundToTwoDecimals(minutes / 60);
