/*
 * Turns one time-off record into a line with its type and duration. Missing minutes count as 0,
 * and only a vacation gets the palm tree.
 */
import styled from '@emotion/styled';
import { useHourMinutesDisplay } from '../../../core/switches/useSwitches';
import { roundToTwoDecimals } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { PalmTreeIcon } from '../../../ui/icons/PalmTreeIcon';
import { formatHoursMinutes } from '../../timekeeping/shared/formatHoursMinutes';
import type { TimeOffRecord } from '../api/dayRecords';

/**
 * Maps the server's types to text keys. A type that isn't listed gives `undefined`, and the entry
 * then shows the type as it came.
 */
const LABELS: Record<string, string | undefined> = {
  Vacation: 'timesheet:time-off-label-vacation',
  Bereavement: 'timesheet:time-off-label-bereavement',
  FamilyEmergency: 'timesheet:time-off-label-family-emergency',
  PersonalEmergency: 'timesheet:time-off-label-personal-emergency',
  FloatingHoliday: 'timesheet:time-off-label-floating-holiday',
  JuryDuty: 'timesheet:time-off-label-jury-duty',
  Sick: 'timesheet:time-off-label-sick',
  Undefined: 'timesheet:time-off-unpaid-time-off',
};

export function TimeOffEntry({ type, minutes = 0 }: Pick<TimeOffRecord, 'type' | 'minutes'>) {
  const { t } = useTexts('timesheet');
  const isInMinutes = useHourMinutesDisplay();
  // `||` also catches an empty type, which is labelled as unpaid time off just like a missing one.
  const label = LABELS[type || 'Undefined'];
  // Either hours and minutes or decimal hours, depending on the switch: 100 minutes divided by 60
  // and rounded give 1.67.
  const duration = isInMinutes
    ? formatHoursMinutes(minutes)
    : t('time-off-duration-label-hr', { count: roundToTwoDecimals(minutes / 60) });
  return (
    <Line>
      {type === 'Vacation' && <PalmTreeIcon size={15} color="#919eab" />}
      {t('time-off-label', { type: label ? t(label) : type, duration })}
    </Line>
  );
}

const Line = styled.div({ display: 'flex', alignItems: 'center', gap: 6, color: '#919eab' });
