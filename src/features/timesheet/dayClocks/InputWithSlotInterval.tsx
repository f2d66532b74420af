import { useStoreSelector } from '../../../core/store/hooks';
import { TimePicker, type TimePickerProps } from '../../../ui/time/TimePicker';

/** A `TimePicker` that moves by the slots of the schedule, unless it has a step of its own. */
export function InputWithSlotInterval({ step, ...picker }: TimePickerProps) {
  const slotInterval = useStoreSelector((state) => state.schedule.slotInterval);
  return <TimePicker {...picker} step={step || slotInterval} />;
}
