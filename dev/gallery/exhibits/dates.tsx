/*
 * Shows date and time inputs that keep their chosen value while the gallery is open. The inputs
 * are controlled, so a wrapper or the exhibit itself stores the value and passes its setter as the
 * change handler. Nothing is saved beyond that state.
 */
import { useState } from 'react';
import { formatIsoDate } from '../../../src/core/dates/formatDates';
import { DateField } from '../../../src/ui/dates/DateField';
import { DatePickerCalendar } from '../../../src/ui/dates/DatePickerCalendar';
import { DateTimePickerDialog } from '../../../src/ui/dates/DateTimePickerDialog';
import { TimeField } from '../../../src/ui/time/TimeField';
import type { TimeValue } from '../../../src/ui/time/useTimeEntry';
import { Row } from './Row';

export const exhibits = {
  DateField: () =>
    [false, true].map((isNewDesign) => (
      <Row key={String(isNewDesign)}>
        <Day isNewDesign={isNewDesign} label="From" />
        <Day isNewDesign={isNewDesign} label="Until" required value="2027-03-09" />
        <Day isNewDesign={isNewDesign} label="Sent" disabled value="2027-03-09" />
      </Row>
    )),
  // Calls a hook, so it must be rendered as a component; called as a plain function, it would add
  // its state to whichever component called it. The minimum is worked out from the current date on
  // each render, which keeps the exhibit from going stale.
  DatePickerCalendar: () => {
    const [day, setDay] = useState('');
    return (
      <DatePickerCalendar value={day} onChange={setDay} min={formatIsoDate(new Date())} message="Expires" />
    );
  },
  // Saving joins the date and time into the line below the dialog, and cancelling empties that
  // line, so both callbacks can be seen to work.
  DateTimePickerDialog: () => {
    const [saved, setSaved] = useState('');
    return (
      <div style={{ width: 320 }}>
        <DateTimePickerDialog
          title="When shall it go out?"
          onCancel={() => setSaved('')}
          onSave={(date, time) => setSaved(`${date} ${time}`)}
        />
        <p>{saved}</p>
      </div>
    );
  },
  TimeField: () => (
    <Row>
      <Time label="Start" />
      <Time label="End" value={1020} />
    </Row>
  ),
};

/**
 * Takes the props of DateField except the two it controls itself. They are left out of the type,
 * so a caller cannot pass a handler that would be silently replaced.
 */
function Day({
  value,
  ...field
}: { value?: string } & Omit<Parameters<typeof DateField>[0], 'value' | 'onChange'>) {
  // A missing value becomes an empty string, which keeps the field controlled from the start.
  const [day, setDay] = useState(value ?? '');
  return <DateField {...field} placeholder="Choose a day" value={day} onChange={setDay} />;
}

/**
 * The type covers both the empty string and a number such as 1020, so the state can move between
 * the two.
 */
function Time({ label, value = '' }: { label: string; value?: TimeValue }) {
  const [time, setTime] = useState(value);
  return <TimeField label={label} placeholder="Choose a time" value={time} onChange={setTime} />;
}
