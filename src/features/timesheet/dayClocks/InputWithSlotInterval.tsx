import { MINUTES_PER_DAY } from '../../../core/dates/minutesOfDay';
import { useStoreSelector } from '../../../core/store/hooks';
import { TimePicker, type TimePickerProps } from '../../../ui/time/TimePicker';
import { selectSchedule } from '../../console/state/scheduleSlice';
import { followMidnight } from './followMidnight';

interface InputWithSlotIntervalProps extends Omit<TimePickerProps, 'value' | 'onChange' | 'showNextDay'> {
  /** Minutes since the start of the day; from 1440 on they are the next day's. */
  value?: number;
  /** Gets nothing when the field holds no time. */
  onChange: (minutes?: number) => void;
}

/**
 * A `TimePicker` that moves by the slots of the schedule, unless it has a step of its own, and over midnight. Its
 * switch leads to the next day: a phone has no arrow keys to get there.
 */
export function InputWithSlotInterval({ step, value, onChange, ...picker }: InputWithSlotIntervalProps) {
  const { slotInterval } = useStoreSelector(selectSchedule);
  const realStep = step || slotInterval || 1;
  const findDay = (entered: number) => {
    const isSwitched = value !== undefined && Math.abs(entered - value) === MINUTES_PER_DAY;
    return isSwitched ? entered : followMidnight(entered % MINUTES_PER_DAY, value, realStep);
  };
  return (
    <TimePicker
      {...picker}
      showNextDay
      step={realStep}
      value={value ?? ''}
      onChange={(entered) => onChange(entered === '' ? undefined : findDay(entered))}
    />
  );
}
