/*
 * Types into a `TimePicker` in a real browser and compares what it reports with what it then
 * shows. `Form` keeps the value as a form would, while a spy records each report. The timers are
 * faked, so a pause happens when a test moves the clock by `PAUSE_MS` and at no other time.
 */
import { useState } from 'react';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { startDates } from '../../core/dates/startDates';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import { TimePicker, type TimePickerProps } from './TimePicker';
import { PAUSE_MS, type TimeValue } from './useTimeEntry';

beforeAll(() => startTexts());
// The field takes a pause for the end of a time: on a busy machine, one would come between any two keys.
beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }));
afterEach(() => void vi.useRealTimers());

// The step is 15 throughout: "908" is 9 * 60 plus 8 minutes rounded to 15, so 555. Limits apply
// after that: "7" is 420 and becomes 480, and 1020 + 15 falls back to 1020. A value of 1500 is
// 1:00 of the next day, so "2" gives 120, or 120 + 1440 = 1560 with `showNextDay`.
test.each([
  { value: 540, keys: '930p{Tab}', reported: [1290], shown: '9:30 PM' },
  { value: 540, keys: '908{Enter}', reported: [555], shown: '9:15 AM' },
  { value: 540, keys: 'noon{Tab}', reported: [''], shown: 'noon', isWrong: true },
  { value: 540, keys: '{Backspace}{Tab}', reported: [''], shown: '' },
  { value: 0, keys: '{ArrowDown}{ArrowUp}', reported: [1425, 0], shown: '12:00 AM' },
  { value: 540, keys: '7{Tab}', minTime: 480, reported: [480], shown: '8:00 AM' },
  { value: 1020, keys: '{ArrowUp}', maxTime: 1020, reported: [1020], shown: '5:00 PM' },
  { value: 1500, keys: '{Tab}', reported: [], shown: '1:00 AM' },
  { value: 1500, keys: '2{Tab}', reported: [120], shown: '2:00 AM' },
  { value: 1500, keys: '2{Tab}', showNextDay: true, reported: [1560], shown: '2:00 AM' },
])('$value, then $keys: reports $reported', async ({ keys, reported, shown, isWrong, ...props }) => {
  const { field, onChange } = await renderPicker(props);
  // Focus selects the old text, so the keys replace it and a single Backspace empties the field.
  await field.click();
  await userEvent.keyboard(keys);
  expect(onChange.mock.calls.flat()).toEqual(reported);
  await expect.element(field).toHaveValue(shown);
  await expect.element(field).toHaveAttribute('aria-invalid', String(Boolean(isWrong)));
});

test('a pause takes a time and leaves its text alone, so that somebody slow can go on', async () => {
  const { field, onChange } = await renderPicker({ value: 540 });
  await field.click();
  await userEvent.keyboard('1');
  vi.advanceTimersByTime(PAUSE_MS);
  expect(onChange.mock.calls).toEqual([[60]]);
  await expect.element(field).toHaveValue('1');
  // The text is still "1", so these keys make it "130p": 13 * 60 + 30 = 810. Typing starts a new
  // draft that has not been read, which is why Tab reports again.
  await userEvent.keyboard('30p{Tab}');
  expect(onChange.mock.calls).toEqual([[60], [810]]);
  await expect.element(field).toHaveValue('1:30 PM');
});

test('a pause marks what is no time without losing the old one', async () => {
  const { field, onChange } = await renderPicker({ value: 540 });
  // Seven digits are more than the four a time can have. A pause marks that, but does not report
  // '' as leaving the field would.
  await field.fill('1000000');
  vi.advanceTimersByTime(PAUSE_MS);
  await expect.element(field).toHaveAttribute('aria-invalid', 'true');
  expect(onChange).not.toHaveBeenCalled();
});

test('the switch moves a time to the next day and back', async () => {
  const { screen, onChange } = await renderPicker({ value: 60, showNextDay: true });
  const nextDay = screen.getByRole('button', { name: 'Next day' });
  await nextDay.click();
  await expect.element(nextDay).toHaveAttribute('aria-pressed', 'true');
  // The second press starts from the 1500 that `Form` has kept, and takes 1440 off again.
  await nextDay.click();
  expect(onChange.mock.calls).toEqual([[1500], [60]]);
});

test('a language whose times can not be typed back shows 24 hours', async () => {
  // Korean puts the marker before the digits, where `parseTime` does not accept it, so
  // `formatTimeEntry` falls back to 24 hours.
  await startDates('ko');
  const { field } = await renderPicker({ value: 810 });
  await expect.element(field).toHaveValue('13:30');
  await startDates('en');
});

async function renderPicker(props: TimePickerProps) {
  const onChange = vi.fn();
  // `step` and `onChange` come after the spread, so they win over the same props from a test.
  const screen = await render(<Form {...props} step={15} onChange={onChange} />);
  return { screen, field: screen.getByRole('textbox'), onChange };
}

/**
 * Has to keep the reported value: a draft counts while its `over` equals the value. If the value
 * stayed 540 after a report of 60, the typed text would vanish.
 */
function Form({ value: initialValue, onChange, ...props }: TimePickerProps) {
  const [value, setValue] = useState(initialValue);
  const change = (changed: TimeValue) => {
    setValue(changed);
    onChange?.(changed);
  };
  return (
    <ThemeProviders>
      <TimePicker {...props} value={value} onChange={change} />
    </ThemeProviders>
  );
}
