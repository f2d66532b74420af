import styled from '@emotion/styled';
import { useHourMinutesDisplay } from '../../../core/switches/useSwitches';
import { roundToTwoDecimals } from '../../../i18n/numberFormats';
import { useTexts } from '../../../i18n/useTexts';
import { Icon } from '../../../ui/icons/Icon';
import { formatHoursMinutes } from '../../timekeeping/shared/formatHoursMinutes';
import type { TimeOffRecord } from '../api/dayRecords';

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
  const label = LABELS[type || 'Undefined'];
  const duration = isInMinutes
    ? formatHoursMinutes(minutes)
    : t('time-off-duration-label-hr', { count: roundToTwoDecimals(minutes / 60) });
  return (
    <Line>
      {type === 'Vacation' && <PalmTreeIcon />}
      {t('time-off-label', { type: label ? t(label) : type, duration })}
    </Line>
  );
}

function PalmTreeIcon() {
  return (
    <Icon size={15} color="#919eab">
      <path d="M12 8c2 4 2 9 0 14M12 8C9 5 5 6 3 10M12 8c3-3 7-2 9 2M12 8c-4 0-6 3-6 7M12 8c4 0 6 3 6 7M12 8c0-3 2-5 5-5" />
    </Icon>
  );
}

const Line = styled.div({ display: 'flex', alignItems: 'center', gap: 6, color: '#919eab' });
