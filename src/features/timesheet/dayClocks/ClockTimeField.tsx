/*
 * Lets somebody type the time of a clock as minutes of the timesheet's day and turns them back
 * into a point in time. When the local time occurs twice, a second field offers both points. Both
 * inputs end in the same change of the rows.
 */
import { listSameTimes } from '../../../core/dates/listSameTimes';
import { useStoreSelector } from '../../../core/store/hooks';
import { useTexts } from '../../../i18n/useTexts';
import { OptionSelect } from '../../../ui/forms/OptionSelect';
import { selectClocksV2 } from '../state/clocksV2Slice';
import type { ClockLineProps } from './ClockLine';
import { findClockTime, readClockMinutes, readLocalTime } from './clockMinutes';
import { changeClockTime } from './editClocks';
import { InputWithSlotInterval } from './InputWithSlotInterval';

/** When a clock was punched. In the night when an hour comes twice, a list below it tells which of the two it was. */
export function ClockTimeField({ row, problems, editRow }: ClockLineProps) {
  const { t } = useTexts('global');
  const { timesheetDate } = useStoreSelector(selectClocksV2);
  const time = readLocalTime(row);
  // If clocks go back from 2:00 to 1:00, 1:30 comes twice, an hour apart, and the list appears. A
  // clock without a time gets an empty list and no choice.
  const sameTimes = time ? listSameTimes(time) : [];
  // An undefined time clears the clock's time.
  const change = (clockTime?: number) =>
    editRow(row, (rows, index) => changeClockTime(rows, index, clockTime));
  // Minutes mean nothing without the date they belong to. The check comes after the hooks, which
  // React needs in the same order on each render.
  if (!timesheetDate) return null;
  // The input is compared with `undefined` because 0 minutes is a time as well and must not clear
  // the clock.
  return (
    <>
      <InputWithSlotInterval
        value={readClockMinutes(row, timesheetDate)}
        error={problems?.includes('clockTime')}
        disabled={row.deleted}
        slotProps={{ htmlInput: { 'aria-label': t('time') } }}
        onChange={(minutes) =>
          change(minutes === undefined ? undefined : findClockTime(minutes, row, timesheetDate))
        }
      />
      {sameTimes.length > 1 && (
        <div style={{ marginTop: 8 }}>
          <OptionSelect
            width="100%"
            placeholder={t('time')}
            options={sameTimes.map((same) => ({ value: same.valueOf(), label: same.format('LT z') }))}
            value={row.clockTime}
            disabled={row.deleted}
            onChange={change}
          />
        </div>
      )}
    </>
  );
}
