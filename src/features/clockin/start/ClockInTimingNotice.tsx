/*
 * Puts the distance between now and the planned start into words where `useClockInWindow` finds
 * the worker early or late. The current time below it follows the time zone of the shift's
 * location.
 */
import styled from '@emotion/styled';
import { moment } from '../../../core/dates/moment';
import { useTexts } from '../../../i18n/useTexts';
import type { Shift } from '../../timekeeping/shared/clockRecords';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { CurrentTimeDisplay } from '../time/CurrentTimeDisplay';
import { useClockInWindow } from './useClockInWindow';

/** By how much the worker is early or late, and what time it is. */
export function ClockInTimingNotice({ shift }: { shift: Partial<Shift> }) {
  const { t } = useTexts('clockIn');
  const { isEarly, isLate } = useClockInWindow(shift);
  const { timeZone } = useBusinessById(shift.businessId);
  // `humanize` drops the sign: ten minutes before the start and ten minutes after it both give "10
  // minutes" in English, and the text around it says which is meant.
  const time = moment.duration(moment().diff(shift.startDate)).humanize();
  return (
    <Timing>
      {isEarly && <Notice>{t('label-warning-early', { time })}</Notice>}
      {isLate && <Notice>{t('label-warning-late', { time })}</Notice>}
      <CurrentTimeDisplay timeZone={timeZone} />
    </Timing>
  );
}

const Timing = styled.section({ padding: 16 });

const Notice = styled.p({ margin: '0 0 12px', textAlign: 'center' });
